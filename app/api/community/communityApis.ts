/*
 * Collects the community API classes in one array, so that other code can go through them without
 * importing each one. Importing this module therefore loads all of them.
 */
import { CommunityApi } from './CommunityApi';
import { CommunityPostCommentsApi } from './CommunityPostCommentsApi';
import { CommunityPostCommentsV3Api } from './CommunityPostCommentsV3Api';
import { CommunityPostsApi } from './CommunityPostsApi';
import { CommunityPostsV2Api } from './CommunityPostsV2Api';
import { CommunityPostsV3Api } from './CommunityPostsV3Api';
import { CommunityPostTagsApi } from './CommunityPostTagsApi';
import { CommunityPostTagsV3Api } from './CommunityPostTagsV3Api';
import { CommunityProfileApi } from './CommunityProfileApi';
import { CommunityProfileV3Api } from './CommunityProfileV3Api';
import { CommunityRepostsApi } from './CommunityRepostsApi';
import { CommunityRepostsVApi } from './CommunityRepostsVApi';
import { CommunityUsersApi } from './CommunityUsersApi';
import { CommunityV3Api } from './CommunityV3Api';
import { ProfileReportReasonsApi } from './ProfileReportReasonsApi';
import { ProfileReportReasonsV3Api } from './ProfileReportReasonsV3Api';

/**
 * Holds the classes themselves, not instances. Nothing registers a class by itself: a new one has
 * to be imported above and added here. Versions are separate entries, so v2 and v3 of the posts
 * both have to be listed.
 */
export const communityApis = [
  CommunityApi,
  CommunityPostCommentsApi,
  CommunityPostCommentsV3Api,
  CommunityPostTagsApi,
  CommunityPostTagsV3Api,
  CommunityPostsApi,
  CommunityPostsV2Api,
  CommunityPostsV3Api,
  CommunityProfileApi,
  CommunityProfileV3Api,
  CommunityRepostsApi,
  CommunityRepostsVApi,
  CommunityUsersApi,
  CommunityV3Api,
  ProfileReportReasonsApi,
  ProfileReportReasonsV3Api,
];

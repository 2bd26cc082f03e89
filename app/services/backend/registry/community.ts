import { CommunityPostCommentsV3Api } from '@/api/community/CommunityPostCommentsV3Api';
import { CommunityPostsV3Api } from '@/api/community/CommunityPostsV3Api';
import { CommunityPostTagsV3Api } from '@/api/community/CommunityPostTagsV3Api';
import { CommunityProfileV3Api as CommunityProfileV3ApiClass } from '@/api/community/CommunityProfileV3Api';
import { CommunityRepostsApi } from '@/api/community/CommunityRepostsApi';
import { CommunityUsersApi as CommunityUsersApiClass } from '@/api/community/CommunityUsersApi';
import { CommunityV3Api as CommunityV3ApiClass } from '@/api/community/CommunityV3Api';
import { ProfileReportReasonsApi } from '@/api/community/ProfileReportReasonsApi';

import { createAuthorisedApi } from '../createApi';

export const CommunityUsersApi = createAuthorisedApi(CommunityUsersApiClass);
export const CommunityProfileV3Api = createAuthorisedApi(CommunityProfileV3ApiClass);
export const CommentsV3Api = createAuthorisedApi(CommunityPostCommentsV3Api);
export const CommunityV3Api = createAuthorisedApi(CommunityV3ApiClass);
export const PostTagsV3Api = createAuthorisedApi(CommunityPostTagsV3Api);
export const PostV3Api = createAuthorisedApi(CommunityPostsV3Api);
export const RepostApi = createAuthorisedApi(CommunityRepostsApi);
export const ProfileReportReasonApi = createAuthorisedApi(ProfileReportReasonsApi);

import type { CommunityRouteParams } from '@/features/community/routeParams';
import type { TabRouteParams } from '@/navigation/routeParams';

import type { TourTable } from '../stop';

export const communityTour: TourTable<CommunityRouteParams & Pick<TabRouteParams, 'Community'>> = {
  Community: 'unbuilt',
  NotFound: 'unbuilt',
  CommunityCreateRepost: 'unbuilt',
  CommunityStatic: { shows: 'LUNARO CLUB' },
  CommunityMyProfile: 'unbuilt',
  CommunityPostDetail: 'unbuilt',
  CommunityPeopleList: 'unbuilt',
  CommunityProfile: 'unbuilt',
  PostRules: 'unbuilt',
  CreatePost: 'unbuilt',
  PostImages: 'unbuilt',
  PostComments: 'unbuilt',
  PostLikedUsers: 'unbuilt',
  CommunitySearch: 'unbuilt',
};

import { lazyScreen } from '@/navigation/lazyScreen';
import type { RouteTable } from '@/navigation/routeTable';
import { UnbuiltScreen } from '@/navigation/UnbuiltScreen';

import type { CommunityRouteParams } from './routeParams';

export const communityRoutes: RouteTable<CommunityRouteParams> = {
  NotFound: { screen: UnbuiltScreen },
  CommunityCreateRepost: { screen: UnbuiltScreen, isModal: true },
  CommunityStatic: {
    screen: lazyScreen(async () => (await import('./screens/CommunityStatic')).CommunityStatic),
  },
  CommunityMyProfile: { screen: UnbuiltScreen },
  CommunityPostDetail: { screen: UnbuiltScreen },
  CommunityPeopleList: { screen: UnbuiltScreen },
  CommunityProfile: { screen: UnbuiltScreen },
  PostRules: { screen: UnbuiltScreen },
  CreatePost: { screen: UnbuiltScreen },
  PostImages: { screen: UnbuiltScreen },
  PostComments: { screen: UnbuiltScreen },
  PostLikedUsers: { screen: UnbuiltScreen },
  CommunitySearch: { screen: UnbuiltScreen },
};

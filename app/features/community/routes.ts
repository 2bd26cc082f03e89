import { lazyScreen } from '@/navigation/lazyScreen';
import type { RouteTable } from '@/navigation/routeTable';

import type { CommunityRouteParams } from './routeParams';

export const CommunityTab = lazyScreen(
  async () => (await import('./screens/CommunityFeed')).CommunityFeedScreen,
);

export const communityRoutes: RouteTable<CommunityRouteParams> = {
  NotFound: { screen: lazyScreen(async () => (await import('./screens/NotFound')).NotFound) },
  CommunityCreateRepost: {
    screen: lazyScreen(
      async () => (await import('./screens/CommunityCreateRepost')).CommunityCreateRepostScreen,
    ),
    isModal: true,
    needsAccount: true,
  },
  CommunityStatic: {
    screen: lazyScreen(async () => (await import('./screens/CommunityStatic')).CommunityStatic),
  },
  CommunityMyProfile: {
    screen: lazyScreen(async () => (await import('./screens/CommunityMyProfile')).CommunityMyProfile),
    needsAccount: true,
  },
  CommunityPostDetail: {
    screen: lazyScreen(async () => (await import('./screens/CommunityPostDetail')).CommunityPostDetail),
  },
  CommunityPeopleList: {
    screen: lazyScreen(async () => (await import('./screens/CommunityPeopleList')).CommunityPeopleList),
    needsAccount: true,
  },
  CommunityProfile: {
    screen: lazyScreen(async () => (await import('./screens/CommunityProfile')).CommunityProfile),
  },
  PostRules: { screen: lazyScreen(async () => (await import('./screens/PostRules')).PostRules) },
  CreatePost: { screen: lazyScreen(async () => (await import('./screens/CreatePost')).CreatePost) },
  PostImages: { screen: lazyScreen(async () => (await import('./screens/PostImages')).PostImages) },
  PostComments: { screen: lazyScreen(async () => (await import('./screens/PostComments')).PostComments) },
  PostLikedUsers: {
    screen: lazyScreen(async () => (await import('./screens/PostLikedUsers')).PostLikedUsers),
  },
  CommunitySearch: {
    screen: lazyScreen(async () => (await import('./screens/CommunitySearch')).CommunitySearchScreen),
  },
};

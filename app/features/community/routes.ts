import { lazyScreen } from '@/navigation/lazyScreen';
import type { RouteTable } from '@/navigation/routeTable';

import type { CommunityRouteParams } from './routeParams';

export const CommunityTab = lazyScreen(() => import('./screens/CommunityFeed'), 'CommunityFeedScreen');

export const communityRoutes: RouteTable<CommunityRouteParams> = {
  NotFound: { screen: lazyScreen(() => import('./screens/NotFound'), 'NotFound') },
  CommunityCreateRepost: {
    screen: lazyScreen(() => import('./screens/CommunityCreateRepost'), 'CommunityCreateRepostScreen'),
    isModal: true,
    needsAccount: true,
  },
  CommunityStatic: {
    screen: lazyScreen(() => import('./screens/CommunityStatic'), 'CommunityStatic'),
  },
  CommunityMyProfile: {
    screen: lazyScreen(() => import('./screens/CommunityMyProfile'), 'CommunityMyProfile'),
    needsAccount: true,
  },
  CommunityPostDetail: {
    screen: lazyScreen(() => import('./screens/CommunityPostDetail'), 'CommunityPostDetail'),
  },
  CommunityPeopleList: {
    screen: lazyScreen(() => import('./screens/CommunityPeopleList'), 'CommunityPeopleList'),
    needsAccount: true,
  },
  CommunityProfile: {
    screen: lazyScreen(() => import('./screens/CommunityProfile'), 'CommunityProfile'),
  },
  PostRules: {
    screen: lazyScreen(() => import('./screens/PostRules'), 'PostRules'),
    needsAccount: true,
  },
  CreatePost: {
    screen: lazyScreen(() => import('./screens/CreatePost'), 'CreatePost'),
    needsAccount: true,
  },
  PostImages: {
    screen: lazyScreen(() => import('./screens/PostImages'), 'PostImages'),
    needsAccount: true,
  },
  PostComments: { screen: lazyScreen(() => import('./screens/PostComments'), 'PostComments') },
  PostLikedUsers: {
    screen: lazyScreen(() => import('./screens/PostLikedUsers'), 'PostLikedUsers'),
  },
  CommunitySearch: {
    screen: lazyScreen(() => import('./screens/CommunitySearch'), 'CommunitySearchScreen'),
  },
};

import type { RouteId } from '@/navigation/routeId';

export type CommunityRouteParams = {
  NotFound: { title?: string; icon?: string } | undefined;
  CommunityCreateRepost: { postId: RouteId };
  CommunityStatic: undefined;
  CommunityMyProfile: undefined;
  CommunityPostDetail: { id: RouteId };
  CommunityPeopleList: { type: number };
  CommunityProfile: { id: RouteId };
  PostRules: undefined;
  CreatePost: { postId?: RouteId; images?: object[] } | undefined;
  PostImages: { postId?: RouteId; images?: object[] } | undefined;
  PostComments: { postId: RouteId };
  PostLikedUsers: { id: RouteId };
  CommunitySearch: undefined;
};

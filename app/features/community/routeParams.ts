import type { RouteId } from '@/navigation/routeId';
import type { IconGlyph } from '@/ui/theme/icons';

import type { PostMediaItem } from './composer/PostMediaItem';
import type { PeopleListEnum } from './PeopleListEnum';

/** `filterHashtag` includes the "#". */
export type CommunityTabParams = { filterHashtag?: string; isScrollToTop?: boolean } | undefined;

export type CommunityRouteParams = {
  NotFound: { title?: string; icon?: IconGlyph } | undefined;
  CommunityCreateRepost: { postId: RouteId };
  CommunityStatic: undefined;
  CommunityMyProfile: undefined;
  CommunityPostDetail: { id: RouteId };
  CommunityPeopleList: { type?: PeopleListEnum } | undefined;
  CommunityProfile: { id: RouteId };
  PostRules: undefined;
  CreatePost: { postId?: RouteId; images?: PostMediaItem[] } | undefined;
  PostImages: { postId?: RouteId; images?: PostMediaItem[] } | undefined;
  PostComments: { postId: RouteId };
  PostLikedUsers: { id: RouteId };
  CommunitySearch: undefined;
};

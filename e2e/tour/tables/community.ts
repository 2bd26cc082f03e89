/*
 * Describes the stops of the community screens, from the feed to posts, profiles and search. Most
 * states, such as a rejected post or a followed member, come from seeded records chosen by id. The
 * banned member is the one state that is set up with `prepare`.
 */
import type { CommunityRouteParams } from '@/features/community/routeParams';
import type { TabRouteParams } from '@/navigation/routeParams';

import { garageOfGuest } from '../../support/journey';
import type { TourTable } from '../stop';

/**
 * `Pick` adds the `Community` tab, which belongs to the params of the tabs and not to those of the
 * feature. In the arrays the plain stop stands first, so that it is the one tried with a failing
 * backend.
 */
export const communityTour: TourTable<CommunityRouteParams & Pick<TabRouteParams, 'Community'>> = {
  Community: [
    { shows: 'Друзья, до встречи на набережной', backButton: 'none' },
    {
      variant: 'guest',
      user: 'guest',
      shows: { testId: 'FEED_POST' },
      refusals: [garageOfGuest],
      backButton: 'none',
    },
  ],
  NotFound: { shows: (texts) => texts.community.notFound, backButton: (texts) => texts.system.back },
  CommunityCreateRepost: { params: { postId: 'post-1' }, shows: { testId: 'CARD_REPOST' } },
  CommunityStatic: { shows: 'LUNARO CLUB' },
  CommunityMyProfile: [
    { shows: { testId: 'PROFILE_TILE.post-album' } },
    { variant: 'rows', store: { 'general:profileView': 1 }, shows: { testId: 'PROFILE_CARD.post-album' } },
    {
      variant: 'banned',
      // Must happen before the app starts, so that the profile is loaded with this status already
      // set.
      prepare: ({ control }) => control('community/member', { status: 'banned' }),
      shows: (texts) => texts.community.profile.status.banned,
    },
  ],
  CommunityPostDetail: [
    { params: { id: 'post-album' }, shows: 'Выходные в пяти кадрах' },
    { variant: 'repost', params: { id: 'post-repost' }, shows: { testId: 'CARD_REPOST' } },
    { variant: 'rejected', params: { id: 'post-canceled' }, shows: (texts) => texts.community.cancelled },
  ],
  CommunityPeopleList: { shows: 'Озёрная Рита' },
  CommunityProfile: [
    { params: { id: 'member-zez' }, shows: { testId: 'PROFILE_TILE.post-video' } },
    { variant: 'followed', params: { id: 'member-rita' }, shows: { testId: 'PROFILE_TILE.post-1' } },
    {
      variant: 'blocking',
      params: { id: 'member-blocker' },
      // Only the id differs from the other profiles: the seeded member decides that this text is
      // awaited instead of a tile.
      shows: (texts) => texts.community.profile.isBlocking,
    },
  ],
  PostRules: { shows: (texts) => texts.community.rules.agreeWithRules },
  CreatePost: [
    { shows: 'Советы' },
    {
      variant: 'edit',
      params: { postId: 'post-canceled' },
      // The same route creates, edits or reposts, depending on the post it is given.
      // `post-canceled` also serves the rejected variant of `CommunityPostDetail`, so a change to
      // that record affects both stops.
      shows: (texts) => texts.community.editMediaDescription,
    },
    { variant: 'repost', params: { postId: 'post-repost-bare' }, shows: 'Советы' },
  ],
  PostImages: { shows: (texts) => texts.profile.addVideoTitle },
  PostComments: [
    { params: { postId: 'post-3' }, shows: 'Собаке привет!' },
    {
      variant: 'empty',
      params: { postId: 'post-night' },
      // Depends on `post-night` having no comments in the seeded data.
      shows: (texts) => texts.community.profile.commentsEmpty,
    },
  ],
  PostLikedUsers: { params: { id: 'post-video' }, shows: { testId: 'MEMBER_ROW' } },
  CommunitySearch: { shows: { testId: 'MEMBER_ROW' } },
};

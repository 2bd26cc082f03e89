/*
 * Serves the community lists: feed, profile posts, likers, tags, search and backgrounds. For the
 * feed, findFeed filters and sorts, injectPinned rearranges the result, and pageOfPosts cuts the
 * page and converts it. The stored data is only read: sorting works on the new arrays that filter
 * returns.
 */
import { CommunityPostsV3Api } from '@/api/community/CommunityPostsV3Api';
import { CommunityPostTagsV3Api } from '@/api/community/CommunityPostTagsV3Api';
import { CommunityV3Api } from '@/api/community/CommunityV3Api';
import type { PaginateCommunityFindResponseDataInner } from '@/api/community/postRecords';

import { communityBackgrounds } from '../../../data/community/catalogues';
import type { Post } from '../../../data/community/records';
import { findViewer, isFollowing, toSummary } from '../../community/members';
import { findPost, isListed, isVisible, newestFirst, refuseBody } from '../../community/rules';
import { findHashtags, toLiker, toPost } from '../../community/views';
import { findOrRefuse } from '../../findOrRefuse';
import { handlersFor, openToGuests, paginate, type RestCall } from '../../routing/handler';

/** A periodic post is repeated after this number of posts. */
const PERIOD = 12;

/**
 * Paging: leaves out posts that were created after the list was opened, because they would shift the pages.
 * The app sends whole seconds.
 */
const isOlderThanList = ({ query }: RestCall, { createdAt }: Post) =>
  Date.parse(createdAt) < (Date.parse(query.get('filter[timeInterval]') ?? '') || Infinity) + 1000;

/**
 * A post must pass all the filters, but within one filter a single match is enough: with two tag
 * ids in the query, a post that has either of them stays.
 */
function findFeed(call: RestCall): Post[] {
  const { world, query } = call;
  const viewer = findViewer(call);
  const isNamed = (key: string, values: string[]) => {
    // The key may be repeated in the query. If it is absent, the filter lets every post through.
    const wanted = query.getAll(`filter[${key}][]`);
    return wanted.length === 0 || values.some((value) => wanted.includes(value));
  };
  // "false" means no filter.
  const isOn = (key: string) => query.get(`filter[${key}]`) === 'true';

  // A guest who asks for liked posts gets an empty feed, because the check needs a viewer.
  const found = world.posts
    .filter(
      (post) =>
        isListed(world, viewer, post) &&
        isOlderThanList(call, post) &&
        isNamed('tagIds', post.tagIds) &&
        isNamed('userIds', [post.authorId]) &&
        isNamed('hashtags', findHashtags(post)) &&
        (!isOn('isLike') || (!!viewer && post.likedBy.includes(viewer.id))) &&
        (!isOn('isFollowing') || isFollowing(viewer, findOrRefuse(world.members, post.authorId))),
    )
    .sort(newestFirst);
  // With isDefault on, the feed stays in plain date order, without pinned posts on top or repeats.
  return isOn('isDefault') ? found : injectPinned(found);
}

/**
 * Runs before paging, so repeats take up places on the pages and a post can occur more than once
 * in the feed. Attached posts come first and keep their date order.
 */
function injectPinned(posts: Post[]): Post[] {
  // Taken from the posts already filtered, so a periodic post that fails the filters is not
  // repeated.
  const periodic = posts.filter(({ isAdvertising }) => isAdvertising);
  const others = posts
    .filter(({ isAttached }) => !isAttached)
    .flatMap((post, index) => {
      // Index 11 gives turn 1, which is skipped. Index 23 gives turn 2, so a repeat follows the
      // 24th post that is not attached; other indexes up to there give fractions. With two
      // periodic posts, turn 2 takes the first (2 % 2 = 0) and turn 3 the second.
      const turn = (index + 1) / PERIOD;
      // Not repeated near the top, because the post itself is there.
      const isDue = periodic.length > 0 && Number.isInteger(turn) && turn > 1;
      return isDue ? [post, periodic[turn % periodic.length]!] : [post];
    });
  return [...posts.filter(({ isAttached }) => isAttached), ...others];
}

/**
 * Cuts the page first, so only the posts on it are converted.
 */
function pageOfPosts(call: RestCall, posts: Post[]) {
  const { data, meta } = paginate(posts, call.query);
  return { data: data.map((post) => toPost(call.world, findViewer(call), post)), meta };
}

function search(call: RestCall) {
  const { world, query } = call;
  // A missing text and one of spaces only both end up falsy and are refused. An empty search text
  // would match everything.
  const wanted = query.get('filter[str]')?.trim().toLowerCase() || refuseBody('Введите, что искать');
  const holdsWanted = (text: string) => text.toLowerCase().includes(wanted);

  if (query.get('filter[type]') === 'user') {
    // Matches any part of the name in any letter case, and leaves out members who are not active.
    const members = world.members.filter(({ name, status }) => status === 'active' && holdsWanted(name));
    return paginate<PaginateCommunityFindResponseDataInner>(members.map(toSummary), query);
  }
  const viewer = findViewer(call);
  const posts = world.posts.filter((post) => isListed(world, viewer, post) && holdsWanted(post.text));
  return pageOfPosts(call, posts.sort(newestFirst));
}

export const handlers = {
  ...handlersFor(CommunityPostsV3Api, {
    communityPostV3ControllerFindMany: openToGuests((call) => pageOfPosts(call, findFeed(call))),
    communityPostV3ControllerFind: openToGuests((call) =>
      toPost(call.world, findViewer(call), findPost(call)),
    ),
    communityPostV3ControllerFindManyProfile: openToGuests((call) => {
      const { world, query } = call;
      const viewer = findViewer(call);
      // Uses isVisible and not isListed, so authors find their own unpublished posts here, and
      // members whom the viewer has blocked can still be looked up. Without a user id in the query
      // the list is empty.
      const posts = world.posts.filter(
        (post) =>
          post.authorId === query.get('filter[userId]') &&
          isVisible(world, viewer, post) &&
          isOlderThanList(call, post),
      );
      return pageOfPosts(call, posts.sort(newestFirst));
    }),
    communityPostV3ControllerFindManyLikes: openToGuests((call) => {
      // Likers keep the order of likedBy, the same order from which toPost takes its first few.
      const likers = findPost(call).likedBy.map((id) => toLiker(findOrRefuse(call.world.members, id)));
      return paginate(likers, call.query);
    }),
  }),

  ...handlersFor(CommunityPostTagsV3Api, {
    communityPostTagV3ControllerFindManyTags: openToGuests(({ world, query }) =>
      paginate(world.communityTags, query),
    ),
  }),

  ...handlersFor(CommunityV3Api, {
    communityV3ControllerFind: openToGuests(search),
    // The one handler here that is not opened to guests.
    communityV3ControllerGetDefaultBackgrounds: ({ query }) => paginate(communityBackgrounds, query),
  }),
};

import { CommunityPostsV3Api } from '@/api/community/CommunityPostsV3Api';
import { CommunityPostTagsV3Api } from '@/api/community/CommunityPostTagsV3Api';
import type { CommunityPostResponse } from '@/api/community/postRecords';

import type { Member, Post } from '../../../data/community';
import type { World } from '../../../data/world';
import { findOrRefuse } from '../../findOrRefuse';
import { handlersFor, paginate, type RestCall } from '../../handler';
import { openOwnMember, toSummary } from '../../members';

const HASHTAG = /#[\p{L}\p{N}_]+/gu;
const LIKE_USERS_SHOWN = 3;

const findHashtags = ({ text }: Post) => text.match(HASHTAG) ?? [];

function toParent(world: World, parentId: string | null) {
  const post = world.posts.find(({ id }) => id === parentId);
  if (!post) return undefined;
  return {
    id: post.id,
    text: post.text,
    media: post.media,
    user: toSummary(findOrRefuse(world.members, post.authorId)),
  };
}

export function toPost(world: World, self: Member, post: Post): CommunityPostResponse {
  const { authorId, tagIds, parentId, likedBy, ...rest } = post;
  const likers = world.members.filter(({ id }) => likedBy.includes(id));
  return {
    ...rest,
    user: {
      ...toSummary(findOrRefuse(world.members, authorId)),
      isFollow: self.followingIds.includes(authorId),
    },
    parent: toParent(world, parentId),
    hashtags: findHashtags(post),
    tags: world.communityTags.filter(({ id }) => tagIds.includes(id)),
    amountLikes: likedBy.length,
    isLike: likedBy.includes(self.id),
    likeUsers: likers.slice(0, LIKE_USERS_SHOWN).map((member) => {
      const { id, ...summary } = toSummary(member);
      return { ...summary, userId: id };
    }),
    amountComments: world.comments.filter((comment) => comment.postId === post.id && !comment.isDeleted)
      .length,
  };
}

const byAge = (a: Post, b: Post) => Date.parse(b.createdAt) - Date.parse(a.createdAt);

/** Posts that appeared after the feed was opened would shift its pages, hence the time. */
function findFeed({ world, query }: RestCall, self: Member): Post[] {
  const openedAt = Date.parse(query.get('filter[timeInterval]') ?? '') || Infinity;
  const [tagIds, userIds, hashtags] = ['tagIds', 'userIds', 'hashtags'].map((key) =>
    query.getAll(`filter[${key}][]`),
  );
  const isNamed = (wanted: string[] | undefined, values: string[]) =>
    !wanted?.length || values.some((value) => wanted.includes(value));
  const isAsked = (key: string, value: boolean) =>
    [null, String(value)].includes(query.get(`filter[${key}]`));

  const found = world.posts
    .filter(
      (post) =>
        post.status === 'approved' &&
        !self.blockedIds.includes(post.authorId) &&
        Date.parse(post.createdAt) <= openedAt &&
        isNamed(tagIds, post.tagIds) &&
        isNamed(userIds, [post.authorId]) &&
        isNamed(hashtags, findHashtags(post)) &&
        isAsked('isLike', post.likedBy.includes(self.id)) &&
        isAsked('isFollowing', self.followingIds.includes(post.authorId)),
    )
    .sort(byAge);
  if (query.get('filter[isDefault]') === 'true') return found;
  return [...found.filter(({ isAttached }) => isAttached), ...found.filter(({ isAttached }) => !isAttached)];
}

const findSelf = ({ world, requireUser }: RestCall) => openOwnMember(world, requireUser());

export const handlers = {
  ...handlersFor(CommunityPostsV3Api, {
    communityPostV3ControllerFindMany: (call) => {
      const self = findSelf(call);
      const { data, meta } = paginate(findFeed(call, self), call.query);
      return { data: data.map((post) => toPost(call.world, self, post)), meta };
    },
    communityPostV3ControllerFind: (call) =>
      toPost(call.world, findSelf(call), findOrRefuse(call.world.posts, call.params.id)),
    communityPostV3ControllerFindManyProfile: (call) => {
      const self = findSelf(call);
      const userId = call.query.get('filter[userId]');
      const posts = call.world.posts
        .filter(
          ({ authorId, status }) => authorId === userId && (status === 'approved' || authorId === self.id),
        )
        .sort(byAge);
      return paginate(
        posts.map((post) => toPost(call.world, self, post)),
        call.query,
      );
    },
  }),

  ...handlersFor(CommunityPostTagsV3Api, {
    communityPostTagV3ControllerFindManyTags: ({ world, query }) => paginate(world.communityTags, query),
  }),
};

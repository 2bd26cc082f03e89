/*
 * Converts stored posts, comments and members into API responses. Ids are resolved against the
 * world on every call, so names and counts follow its current state, and nothing is written back.
 * An author or liker id without a member makes the whole response fail with 404.
 */
import type { CommunityPostCommentResponse } from '@/api/community/commentRecords';
import type { CommunityPostParent, CommunityPostResponse } from '@/api/community/postRecords';
import { getTextLinks } from '@/ui/text/textLinks';

import type { Member, Post, PostComment } from '../../data/community/records';
import type { World } from '../../data/world';
import { findOrRefuse } from '../findOrRefuse';
import { isFollowing, toSummary } from './members';

/**
 * Limits only the list of likers: with 5 likes, amountLikes is 5 and likeUsers has 3 entries.
 */
const LIKE_USERS_SHOWN = 3;

/** Like in the app, a "#" inside a link does not start a hashtag. */
export const findHashtags = ({ text }: Post) => [
  ...new Set([...getTextLinks(text)].map((link) => link.text).filter((found) => found.startsWith('#'))),
];

export function toLiker(member: Member) {
  const { id, ...summary } = toSummary(member);
  return { ...summary, userId: id };
}

/**
 * Goes one level up only: the parent's own parent is not included. A deleted parent keeps its id
 * and author but loses text and media, so its reposts can still be shown.
 */
function toParent(world: World, parentId: string): CommunityPostParent {
  const { id, text, media, authorId, isDeleted } = findOrRefuse(world.posts, parentId);
  const user = toSummary(findOrRefuse(world.members, authorId));
  return isDeleted ? { id, user, isDeleted, text: '', media: [] } : { id, user, isDeleted, text, media };
}

/** `viewer` is undefined for a guest. */
export function toPost(world: World, viewer: Member | undefined, post: Post): CommunityPostResponse {
  // Whatever stays in rest is sent to the client. A new internal field of Post must therefore be
  // taken out here as well.
  const { authorId, tagIds, parentId, likedBy, isDeleted: _isDeleted, ...rest } = post;
  const author = findOrRefuse(world.members, authorId);
  return {
    ...rest,
    user: { ...toSummary(author), isFollow: isFollowing(viewer, author) },
    parent: parentId ? toParent(world, parentId) : undefined,
    hashtags: findHashtags(post),
    tags: world.communityTags.filter(({ id }) => tagIds.includes(id)),
    amountLikes: likedBy.length,
    isLike: !!viewer && likedBy.includes(viewer.id),
    likeUsers: likedBy.slice(0, LIKE_USERS_SHOWN).map((id) => toLiker(findOrRefuse(world.members, id))),
    amountComments: world.comments.filter(({ postId, isDeleted }) => postId === post.id && !isDeleted).length,
  };
}

/**
 * Deleted replies are counted, because the comment list returns them too, without text and images.
 * In toPost, the count leaves deleted comments out.
 */
export function toComment(
  world: World,
  viewer: Member | undefined,
  record: PostComment,
): CommunityPostCommentResponse {
  const { id, postId, createdAt, isDeleted, likedBy, dislikedBy } = record;
  const marks = { like: likedBy, dislike: dislikedBy };
  return {
    id,
    postId,
    createdAt,
    isDeleted,
    ...(!isDeleted && { comment: record.comment, images: record.images }),
    user: toSummary(findOrRefuse(world.members, record.authorId)),
    amountComments: world.comments.filter(({ parentId }) => parentId === id).length,
    amountLikes: likedBy.length,
    amountDislikes: dislikedBy.length,
    mark: (['like', 'dislike'] as const).find((mark) => viewer && marks[mark].includes(viewer.id)),
  };
}

/*
 * Lists, creates, deletes, marks and reports comments on posts. A request for an existing comment
 * first passes findComment, which also checks the post; requests that change or report it need
 * findLivingComment as well. Deleting sets a flag and keeps the record, so replies still have
 * their parent in the thread.
 */
import { randomUUID } from 'node:crypto';

import type { CommunityPostCommentCreateDto } from '@/api/community/commentRecords';
import { CommunityPostCommentsV3Api } from '@/api/community/CommunityPostCommentsV3Api';
import { CommunityPostsV3Api } from '@/api/community/CommunityPostsV3Api';

import type { PostComment } from '../../../data/community/records';
import { refuse } from '../../../Refusal';
import { findViewer, requireActiveMember, requireMember, setListed } from '../../community/members';
import { fileReport, findPost, readFiles, readText } from '../../community/rules';
import { toComment } from '../../community/views';
import { findOrRefuse, readRecord } from '../../findOrRefuse';
import { handlersFor, openToGuests, paginate, type RestCall } from '../../routing/handler';

/** A comment can be found only if its post is visible. */
function findComment(call: RestCall): PostComment {
  const comment = findOrRefuse(call.world.comments, call.params.id);
  // Called only for its refusal: it throws 404 if the viewer may not see the post.
  findPost(call, comment.postId);
  return comment;
}

/**
 * Marks, deletion and reports use this, so they get 404 for a deleted comment. Reading it by id
 * still works but returns no text or images.
 */
function findLivingComment(call: RestCall): PostComment {
  const comment = findComment(call);
  return comment.isDeleted ? refuse(404, 'not_found', 'Комментарий удалён') : comment;
}

/**
 * Builds a handler for one list. Setting clears the member from both lists before adding, so a
 * member is in one at most. Removing touches only the named list: taking back a like leaves a
 * dislike in place.
 */
const setMark = (list: 'likedBy' | 'dislikedBy', isSet: boolean) => (call: RestCall) => {
  const comment = findLivingComment(call);
  const { id } = requireMember(call);
  // A like replaces a dislike, and a dislike a like.
  if (isSet) [comment.likedBy, comment.dislikedBy].forEach((ids) => setListed(ids, id, false));
  setListed(comment[list], id, isSet);
};

export const handlers = {
  ...handlersFor(CommunityPostsV3Api, {
    communityPostV3ControllerFindManyComments: openToGuests((call) => {
      const { world, query } = call;
      const post = findPost(call);
      // Without the filter, query.get returns null, which equals the parentId of top-level
      // comments. With a comment id, the replies to that comment are returned.
      const thread = world.comments
        .filter(({ postId, parentId }) => postId === post.id && parentId === query.get('filter[parentId]'))
        .map((comment) => toComment(world, findViewer(call), comment));
      // New comments are appended to the world, so reversing puts them first. The map above made a
      // new array, so the stored order does not change.
      return paginate(query.get('sort[createdAt]') === 'desc' ? thread.reverse() : thread, query);
    }),
    communityPostV3ControllerCreatePostComment: (call) => {
      const { world } = call;
      const author = requireActiveMember(call);
      const post = findPost(call);
      const { comment = '', imageIds, parentId } = readRecord<CommunityPostCommentCreateDto>(call.body);
      // Read before the text, because the text may be empty when at least one image is attached.
      const images = readFiles(world, imageIds);
      // The parent is looked up among the comments of this post only, so a reply cannot point into
      // another post.
      const thread = world.comments.filter(({ postId }) => postId === post.id);
      const record: PostComment = {
        id: `comment-${randomUUID()}`,
        postId: post.id,
        authorId: author.id,
        parentId: parentId ? findOrRefuse(thread, parentId).id : null,
        comment: readText(comment, { isRequired: images.length === 0 }),
        images,
        isDeleted: false,
        likedBy: [],
        dislikedBy: [],
        createdAt: new Date().toISOString(),
      };
      // Reached only after all checks have passed, so a refused request stores nothing.
      world.comments.push(record);
      return toComment(world, author, record);
    },
  }),

  ...handlersFor(CommunityPostCommentsV3Api, {
    communityPostCommentV3ControllerFind: openToGuests((call) =>
      toComment(call.world, findViewer(call), findComment(call)),
    ),
    communityPostCommentV3ControllerRemovePostComment: (call) => {
      const comment = findLivingComment(call);
      if (comment.authorId !== requireMember(call).id) refuse(403, 'forbidden', 'Это чужой комментарий');
      comment.isDeleted = true;
    },
    communityPostCommentV3ControllerSetPostCommentLike: setMark('likedBy', true),
    communityPostCommentV3ControllerRemovePostCommentLike: setMark('likedBy', false),
    communityPostCommentV3ControllerSetPostCommentDislike: setMark('dislikedBy', true),
    communityPostCommentV3ControllerRemovePostCommentDislike: setMark('dislikedBy', false),
    // The comment is looked up before the reason is checked, so a missing comment gives 404 even
    // with a bad reason.
    communityPostCommentV3ControllerSetPostCommentReport: (call) =>
      fileReport(call, 'comment', findLivingComment(call).id),
  }),
};

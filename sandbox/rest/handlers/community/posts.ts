/*
 * Creates, changes, deletes, likes and reports posts. A repost is an ordinary post with a
 * parentId, kept in the same list, so both create routes end in publish and both update routes in
 * change. Values are checked before a post is stored or changed.
 */
import { randomUUID } from 'node:crypto';

import { CommunityPostsV3Api } from '@/api/community/CommunityPostsV3Api';
import {
  type CommunityRepostCreateDto,
  CommunityRepostsApi,
  type CommunityRepostUpdateDto,
} from '@/api/community/CommunityRepostsApi';
import type { CommunityPostUpdateDto } from '@/api/community/postRecords';

import { toPostRecord } from '../../../data/community/posts';
import type { Member, Post } from '../../../data/community/records';
import { refuse } from '../../../Refusal';
import { requireActiveMember, requireMember, setListed } from '../../community/members';
import { fileReport, findOwnPost, findPost, readFiles, readTagIds, readText } from '../../community/rules';
import { toPost } from '../../community/views';
import { readRecord } from '../../findOrRefuse';
import { handlersFor, type RestCall } from '../../routing/handler';

/** Only the flags that the request contains. */
function readPins({ role }: Member, { isAttached, isAdvertising }: CommunityPostUpdateDto): Partial<Post> {
  // Only switching a flag on needs an official role. A false value passes for every member and is
  // still written, because the result below leaves out only undefined.
  if ((isAttached || isAdvertising) && role !== 'official_account' && role !== 'official_dealer') {
    refuse(403, 'forbidden', 'Закреплять публикации могут только официальные аккаунты');
  }
  return {
    ...(isAttached !== undefined && { isAttached }),
    ...(isAdvertising !== undefined && { isAdvertising }),
  };
}

/**
 * Checks nothing itself, so callers must pass values that they have already read and checked. The
 * author is also the viewer of the returned post.
 */
function publish({ world }: RestCall, author: Member, values: Pick<Post, 'text'> & Partial<Post>) {
  const post = toPostRecord({ id: `post-${randomUUID()}`, authorId: author.id, ...values });
  world.posts.push(post);
  return toPost(world, author, post);
}

/** Fields that the request omits do not change. */
function change(call: RestCall, changes: CommunityPostUpdateDto) {
  const { world } = call;
  const author = requireActiveMember(call);
  const post = findOwnPost(call);
  // An empty imageIds list removes all media, whereas an empty tagIds list is refused, because a
  // post needs at least one tag.
  const { text, tagIds, imageIds } = changes;
  // The whole object is built before assign copies it, so one bad tag or file leaves the post
  // unchanged, even if the new text was fine. Only a post with a parent may have its text emptied.
  Object.assign(post, {
    ...readPins(author, changes),
    ...(text !== undefined && { text: readText(text, { isRequired: !post.parentId }) }),
    ...(tagIds && { tagIds: readTagIds(world, tagIds) }),
    ...(imageIds && { media: readFiles(world, imageIds) }),
  });
  return toPost(world, author, post);
}

const setLike = (isLiked: boolean) => (call: RestCall) =>
  setListed(findPost(call).likedBy, requireMember(call).id, isLiked);

export const handlers = {
  ...handlersFor(CommunityPostsV3Api, {
    communityPostV3ControllerCreate: (call) => {
      const author = requireActiveMember(call);
      if (!author.agreeWithPolicy) refuse(403, 'forbidden', 'Сначала примите правила сообщества');
      const body = readRecord<CommunityPostUpdateDto>(call.body);
      // Text is required even when files are attached, unlike in comments.
      return publish(call, author, {
        ...readPins(author, body),
        text: readText(body.text, { isRequired: true }),
        tagIds: readTagIds(call.world, body.tagIds),
        media: readFiles(call.world, body.imageIds),
      });
    },
    communityPostV3ControllerUpdate: (call) => change(call, readRecord<CommunityPostUpdateDto>(call.body)),
    // The record stays in the world, so reposts can still find their parent, which is then shown
    // without content.
    communityPostV3ControllerDelete: (call) => {
      findOwnPost(call).isDeleted = true;
    },
    communityPostV3ControllerSetLike: setLike(true),
    communityPostV3ControllerRemoveLike: setLike(false),
    communityPostV3ControllerSetPostReport: (call) => fileReport(call, 'post', findPost(call).id),
  }),

  ...handlersFor(CommunityRepostsApi, {
    communityRepostControllerCreateRepost: (call) => {
      const author = requireActiveMember(call);
      // The default lets a repost omit its text; readText would refuse undefined.
      const { text = '', parentId } = readRecord<CommunityRepostCreateDto>(call.body);
      // Passing undefined would make findPost fall back to the path id. Null matches no post, so a
      // missing parentId gives 404.
      const { id, tagIds } = findPost(call, parentId ?? null);
      return publish(call, author, {
        text: readText(text, { isRequired: false }),
        parentId: id,
        tagIds: [...tagIds],
      });
    },
    communityRepostControllerUpdateRepost: (call) => {
      const { text, tagIds, isAttached, isAdvertising } = readRecord<CommunityRepostUpdateDto>(call.body);
      // The tags arrive as an object of flags: { a: true, b: false } becomes ['a']. If all are
      // false, the empty list is refused later; if tagIds is omitted, it stays undefined and the
      // tags do not change.
      const chosenTagIds = tagIds && Object.keys(tagIds).filter((id) => tagIds[id]);
      return change(call, { text, tagIds: chosenTagIds, isAttached, isAdvertising });
    },
  }),
};

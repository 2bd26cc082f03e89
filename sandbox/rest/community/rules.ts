/*
 * Shared checks for community requests: which posts a viewer may see, who may change a post, and
 * which body values are accepted. Handlers call these functions before they write anything,
 * because each failed check throws and so ends the request. Post lookups go through isVisible,
 * while lists use the stricter isListed.
 */
import { CommunityPostReportDtoReasonEnum } from '@/api/community/enumerations';
import type { MediaFileResponse } from '@/api/community/mediaRecords';
import type { CommunityPostReportDto } from '@/api/community/postRecords';

import { findViewer, hasBlocked, requireMember } from './members';
import type { Member, Post } from '../../data/community/records';
import type { World } from '../../data/world';
import { Refusal, refuse } from '../../Refusal';
import { findOrRefuse, readRecord } from '../findOrRefuse';
import type { RestCall } from '../routing/handler';

/**
 * Compared with the string length, so exactly 1300 passes, and an emoji may count as two or more.
 */
const MAX_TEXT_LENGTH = 1300;
const MAX_FILES = 5;

/** Validation error: the service returns a list of messages. */
export function refuseBody(...message: string[]): never {
  throw new Refusal(400, { statusCode: 400, message });
}

/**
 * Posts that still wait for approval count as published, so other members see them too.
 */
const isPublished = ({ status }: Post) => status === 'approved' || status === 'await_approved';

/** Unpublished posts are visible only to their author. Blocked members see no posts of the blocker. */
export const isVisible = (world: World, viewer: Member | undefined, post: Post) =>
  !post.isDeleted &&
  (post.authorId === viewer?.id ||
    (isPublished(post) && !hasBlocked(findOrRefuse(world.members, post.authorId), viewer)));

/** For feeds and searches, which also omit members whom the viewer has blocked. */
export const isListed = (world: World, viewer: Member | undefined, post: Post) =>
  isPublished(post) && isVisible(world, viewer, post) && !viewer?.blockedIds.includes(post.authorId);

/**
 * A later date in b gives a positive number, which sorts b before a.
 */
export const newestFirst = (a: Post, b: Post) => Date.parse(b.createdAt) - Date.parse(a.createdAt);

/**
 * The path id is used only when the argument is undefined; null matches no post. A hidden post
 * gets the same 404 as a missing one.
 */
export function findPost(call: RestCall, id: unknown = call.params.id): Post {
  const post = call.world.posts.find((candidate) => candidate.id === id);
  return post && isVisible(call.world, findViewer(call), post)
    ? post
    : refuse(404, 'not_found', 'Публикация не найдена');
}

/**
 * The visibility check comes first: another member's hidden post gives 404, a visible one 403.
 */
export function findOwnPost(call: RestCall): Post {
  const post = findPost(call);
  return post.authorId === requireMember(call).id ? post : refuse(403, 'forbidden', 'Это чужая публикация');
}

/**
 * The text is returned untrimmed. When it is optional, an empty string passes, but undefined is
 * still refused.
 */
export function readText(text: unknown, { isRequired }: { isRequired: boolean }): string {
  if (typeof text !== 'string' || (isRequired && !text.trim())) refuseBody('Введите текст');
  if (text.length > MAX_TEXT_LENGTH) refuseBody(`Текст длиннее ${MAX_TEXT_LENGTH} символов`);
  return text;
}

export function readTagIds(world: World, ids: unknown): string[] {
  if (!Array.isArray(ids) || ids.length === 0) refuseBody('Выберите хотя бы один тег');
  return ids.map((id) => findOrRefuse(world.communityTags, id).id);
}

/** Returns the stored objects, not copies, so that a post shows later changes of the crop. */
export function readFiles(world: World, ids: unknown = []): MediaFileResponse[] {
  // Only undefined falls back to an empty list; null is refused here.
  if (!Array.isArray(ids) || ids.length > MAX_FILES)
    refuseBody(`Можно приложить не больше ${MAX_FILES} файлов`);
  return ids.map((id) => findOrRefuse(world.uploads, id) as MediaFileResponse);
}

export function fileReport(call: RestCall, subject: 'post' | 'comment', subjectId: string): void {
  const { reason } = readRecord<CommunityPostReportDto>(call.body);
  if (!reason || !Object.values(CommunityPostReportDtoReasonEnum).includes(reason))
    refuseBody('Укажите причину');
  call.world.communityReports.push({ subject, subjectId, authorId: requireMember(call).id, reason });
}

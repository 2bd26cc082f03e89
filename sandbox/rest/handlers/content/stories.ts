/*
 * Serves stories together with the user's reading progress and saves that progress. The stories
 * are shared by all users, while seen pages, reactions and comments sit in one storyProgress entry
 * per user and story. Reading uses findProgress and creates nothing; saving goes through
 * openProgress, which adds the entry on first use.
 */
import { StoriesApi } from '@/api/content/StoriesApi';
import type {
  SaveCommentStoryPageDto,
  SaveHistoryStoryDto,
  SaveReactionStoryPageDto,
} from '@/api/content/storyRecords';

import type { Story, StoryProgress } from '../../../data/stories';
import { refuse } from '../../../Refusal';
import { findOrRefuse, readRecord } from '../../findOrRefuse';
import { handlersFor, openToGuests, type RestCall } from '../../routing/handler';

/**
 * For a guest the id is undefined, so no user's entry matches and the story is shown without
 * progress.
 */
const findProgress = ({ world, user }: RestCall, storyId: string) =>
  world.storyProgress.find((entry) => entry.userId === user?.id && entry.storyId === storyId);

/**
 * One unseen page makes the story unread. A story without pages counts as read, because every is
 * true for an empty list.
 */
const isRead = (story: Story, progress?: StoryProgress) =>
  story.pages.every(({ id }) => progress?.seenPages[id]);

/**
 * Returns the stored entry itself, so callers save by changing it in place. The story is looked up
 * first, so an unknown one never gets an entry.
 */
function openProgress(call: RestCall): StoryProgress {
  const storyId = findOrRefuse(call.world.stories, call.params.id).id;
  const known = findProgress(call, storyId);
  if (known) return known;
  const progress = { userId: call.requireUser().id, storyId, seenPages: {}, reactions: {}, comments: [] };
  call.world.storyProgress.push(progress);
  return progress;
}

/**
 * A page id that belongs to another story is refused.
 */
function findPage({ world, params }: RestCall): string {
  return findOrRefuse(findOrRefuse(world.stories, params.id).pages, params.pageId).id;
}

export const handlers = handlersFor(StoriesApi, {
  storyControllerFind: openToGuests((call) => {
    const story = findOrRefuse(call.world.stories, call.params.id);
    const progress = findProgress(call, story.id);
    // Pages are copied, so one user's reaction never ends up in the shared story. 0 stands for no
    // reaction.
    const pages = story.pages.map((page) => ({ ...page, reaction: progress?.reactions[page.id] ?? 0 }));
    return { ...story, pages, isRead: isRead(story, progress), history: progress?.seenPages ?? {} };
  }),

  storyControllerFindMany: openToGuests((call) => {
    const position = call.query.get('filter[position]');
    return call.world.stories
      .filter((story) => !position || story.position === position)
      .map(({ pages, ...story }) => ({
        ...story,
        isRead: isRead({ ...story, pages }, findProgress(call, story.id)),
      }));
  }),

  storyControllerSaveHistory: (call) => {
    const { readStatus } = readRecord<SaveHistoryStoryDto>(call.body);
    // Replaces the whole map: pages left out of readStatus become unseen again.
    openProgress(call).seenPages = { ...readStatus };
  },

  storyControllerSaveReaction: (call) => {
    const { reaction } = readRecord<SaveReactionStoryPageDto>(call.body);
    // Checked before openProgress, so a bad value creates no entry. Sending 0 takes a reaction
    // back.
    if (reaction !== 1 && reaction !== -1 && reaction !== 0) refuse(400, 'bad_request', 'Unknown reaction.');
    openProgress(call).reactions[findPage(call)] = reaction;
  },

  storyControllerSaveComment: (call) => {
    const { comment } = readRecord<SaveCommentStoryPageDto>(call.body);
    if (!comment) refuse(400, 'bad_request', 'The comment is empty.');
    openProgress(call).comments.push({ pageId: findPage(call), comment });
  },
});

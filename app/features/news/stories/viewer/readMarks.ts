import { StoriesResponsePositionEnum } from '@/api/content/enumerations';
import type { StoryResponse } from '@/api/content/storyRecords';

import type { StoriesByPosition } from '../../storyQueries';

/** The index of the first unread slide. -1 if all are read. */
export const findUnreadSlide = ({ pages, history }: Pick<StoryResponse, 'pages' | 'history'>): number =>
  pages.findIndex(({ id }) => !id || !history?.[id]);

/** Marks the story's cover as read. Adds a missing story as the first cover of its position. */
export function markCoverRead(groups: StoriesByPosition, story: StoryResponse): StoriesByPosition {
  const position = story.position || StoriesResponsePositionEnum.MainHeader;
  const covers = groups[position] ?? [];
  const isListed = covers.some(({ id }) => id === story.id);
  return {
    ...groups,
    [position]: (isListed ? covers : [story, ...covers]).map((cover) =>
      cover.id === story.id ? { ...cover, isRead: true } : cover,
    ),
  };
}

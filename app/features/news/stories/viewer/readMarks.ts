import { StoriesResponsePositionEnum } from '@/api/content/enumerations';
import type { StoryResponse } from '@/api/content/storyRecords';

import type { StoriesByPosition } from '../../storyQueries';

/** The first slide that the user has not seen; -1 when there is none. */
export const findUnreadSlide = ({ pages, history }: Pick<StoryResponse, 'pages' | 'history'>): number =>
  pages.findIndex(({ id }) => !id || !history?.[id]);

/** The covers with this story's shown as read. A story that they lack comes first in its place. */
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

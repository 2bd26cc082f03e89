import { useQuery, type UseQueryOptions } from '@tanstack/react-query';

import { StoriesResponsePositionEnum } from '@/api/content/enumerations';
import type { StoriesResponse } from '@/api/content/storyRecords';
import { StoriesApi } from '@/services/backend/registry/content';

export const getBaseStoriesQueryKey = () => ['stories', 'list'] as const;

/** The stories of each place that shows some. */
export type StoriesByPosition = Partial<Record<StoriesResponsePositionEnum, StoriesResponse[]>>;

export function groupStories(stories: StoriesResponse[]): StoriesByPosition {
  const groups: StoriesByPosition = {};
  for (const story of stories) {
    (groups[story.position || StoriesResponsePositionEnum.MainHeader] ??= []).push(story);
  }
  return groups;
}

/** All stories; every place reads its own from the one answer. */
export function useStoriesQuery(options?: Partial<UseQueryOptions<StoriesByPosition>>) {
  return useQuery<StoriesByPosition>({
    queryKey: getBaseStoriesQueryKey(),
    queryFn: async () => groupStories((await StoriesApi.storyControllerFindMany()).data),
    staleTime: 15 * 60_000,
    ...options,
  });
}

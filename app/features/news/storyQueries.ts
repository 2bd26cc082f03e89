import { useQuery } from '@tanstack/react-query';

import { StoriesResponsePositionEnum } from '@/api/content/enumerations';
import type { StoriesResponse, StoryResponse } from '@/api/content/storyRecords';
import { StoriesApi } from '@/services/backend/registry/content';
import type { QueryOverrides } from '@/services/query/queryOverrides';
import { readList, readRecord } from '@/services/query/responses';

export const getBaseStoriesQueryKey = () => ['stories', 'list'] as const;

export const getStoryQueryKey = (id?: string) => ['stories', 'details', id || 'empty'] as const;

/** Position in the app → its stories. */
export type StoriesByPosition = Partial<Record<StoriesResponsePositionEnum, StoriesResponse[]>>;

function groupStories(stories: StoriesResponse[]): StoriesByPosition {
  const groups: StoriesByPosition = {};
  for (const story of stories) {
    (groups[story.position || StoriesResponsePositionEnum.MainHeader] ??= []).push(story);
  }
  return groups;
}

/** Loads the stories of all positions in one request. */
export function useStoriesQuery(options?: QueryOverrides<StoriesByPosition>) {
  return useQuery<StoriesByPosition>({
    queryKey: getBaseStoriesQueryKey(),
    queryFn: async () => groupStories(readList(await StoriesApi.storyControllerFindMany())),
    staleTime: 15 * 60_000,
    ...options,
  });
}

/** A story with its slides, and which of them the user has read. */
export function useStoryQuery(id?: string, options?: QueryOverrides<StoryResponse>) {
  return useQuery<StoryResponse>({
    queryKey: getStoryQueryKey(id),
    queryFn: async () => readRecord(await StoriesApi.storyControllerFind(id ?? '')),
    enabled: !!id,
    ...options,
  });
}

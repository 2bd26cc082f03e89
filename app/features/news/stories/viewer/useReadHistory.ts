import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef } from 'react';

import type { StoryResponse } from '@/api/content/storyRecords';
import { useAuth } from '@/services/auth/useAuth';
import { StoriesApi } from '@/services/backend/registry/content';
import { aLogger } from '@/services/logger/aLogger';

import { findUnreadSlide, markCoverRead } from './readMarks';
import { getBaseStoriesQueryKey, getStoryQueryKey, type StoriesByPosition } from '../../storyQueries';

/** Marks every slide that is shown as read, and the story's cover when the viewer closes with none left. */
export function useReadHistory(story: StoryResponse, activeSlideId: string | undefined): void {
  const client = useQueryClient();
  const { isAuth } = useAuth();
  const storyId = story.id;
  const queryKey = getStoryQueryKey(storyId);

  // Apart from the cache: an answer that was on its way, and every answer for a guest, lacks these marks.
  const marks = useRef(story.history);
  // Each request replaces all marks, so an earlier one must not overtake a later one.
  const saving = useRef(Promise.resolve());

  const getReadHistory = () => ({ ...story.history, ...marks.current });
  const writeToCache = (history: StoryResponse['history']) =>
    client.setQueryData<StoryResponse>(queryKey, (cached) => cached && { ...cached, history });

  const saveHistory = useEffectEvent((slideId: string) => {
    if (getReadHistory()[slideId]) return;
    const readHistory = { ...getReadHistory(), [slideId]: true };
    marks.current = readHistory;
    writeToCache(readHistory);
    if (!isAuth) return;

    saving.current = saving.current
      .then(() => StoriesApi.storyControllerSaveHistory(storyId, { readStatus: readHistory }))
      .then(
        () => void client.invalidateQueries({ queryKey }),
        (failure) => {
          const context = { routeParams: { id: storyId }, storyId, readHistory };
          aLogger.warn(failure, 'Warning: something went wrong on saving story read history.', context);
        },
      );
  });
  useEffect(() => {
    if (activeSlideId) saveHistory(activeSlideId);
  }, [activeSlideId]);

  const close = useEffectEvent(() => {
    const history = getReadHistory();
    writeToCache(history);
    if (findUnreadSlide({ pages: story.pages, history }) >= 0) return;

    const listKey = getBaseStoriesQueryKey();
    client.setQueryData<StoriesByPosition>(listKey, (groups) => groups && markCoverRead(groups, story));
    // Asked before the last mark has arrived, the service would call the story unread.
    void saving.current.then(() => client.invalidateQueries({ queryKey: listKey }));
  });
  useEffect(() => () => close(), []);
}

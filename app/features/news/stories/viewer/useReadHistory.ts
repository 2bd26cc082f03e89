import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef } from 'react';

import type { StoryResponse } from '@/api/content/storyRecords';
import { useAuth } from '@/services/auth/useAuth';
import { StoriesApi } from '@/services/backend/registry/content';
import { aLogger } from '@/services/logger/aLogger';

import { findUnreadSlide, markCoverRead } from './readMarks';
import { getBaseStoriesQueryKey, getStoryQueryKey, type StoriesByPosition } from '../../storyQueries';

/** Marks visible slides as read, and the story's cover if no slide is left when the viewer closes. */
export function useReadHistory(story: StoryResponse, activeSlideId: string | undefined): void {
  const client = useQueryClient();
  const { isAuth } = useAuth();
  const storyId = story.id;
  const queryKey = getStoryQueryKey(storyId);

  // Kept outside the cache: older responses and responses for guests do not contain these slides.
  const localHistory = useRef(story.history);
  // Send one request after the other: each replaces the whole history, so the last one must arrive last.
  const saving = useRef(Promise.resolve());

  const getReadHistory = () => ({ ...story.history, ...localHistory.current });
  const writeToCache = (history: StoryResponse['history']) =>
    client.setQueryData<StoryResponse>(queryKey, (cached) => cached && { ...cached, history });

  const saveHistory = useEffectEvent((slideId: string) => {
    if (getReadHistory()[slideId]) return;
    const readHistory = { ...getReadHistory(), [slideId]: true };
    localHistory.current = readHistory;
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
    // Wait for the last request, otherwise the response would still contain the story as unread.
    void saving.current.then(() => client.invalidateQueries({ queryKey: listKey }));
  });
  useEffect(() => () => close(), []);
}

import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';

import type { StoryPageResponse, StoryReaction, StoryResponse } from '@/api/content/storyRecords';
import { StoriesApi } from '@/services/backend/registry/content';
import { aLogger } from '@/services/logger/aLogger';

import { getStoryQueryKey } from '../../storyQueries';

/** The user's reaction to a slide: shown at once, sent in the background. */
export function useReactions(storyId: string, slide: StoryPageResponse) {
  const client = useQueryClient();
  const queryKey = getStoryQueryKey(storyId);
  const slideId = slide.id;
  // Every saved read mark fetches the story again, and that answer may be older than the press.
  const [presses, setPresses] = useState<Record<string, { reaction: StoryReaction } | undefined>>({});

  const saveNewReaction = async (reaction: StoryReaction) => {
    const press = { reaction };
    setPresses((known) => ({ ...known, [slideId]: press }));
    client.setQueryData<StoryResponse>(
      queryKey,
      (story) =>
        story && {
          ...story,
          pages: story.pages.map((page) => (page.id === slideId ? { ...page, reaction } : page)),
        },
    );
    try {
      await StoriesApi.storyControllerSaveReaction(storyId, slideId, { reaction });
    } catch (failure) {
      aLogger.warn(failure, 'Warning on saving reaction to story slide', { storyId, slideId, reaction });
      setPresses((known) => (known[slideId] === press ? { ...known, [slideId]: undefined } : known));
      void client.invalidateQueries({ queryKey });
    }
  };

  return { reaction: presses[slideId]?.reaction ?? slide.reaction ?? 0, saveNewReaction };
}

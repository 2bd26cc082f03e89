/*
 * Shows a new reaction at once and sends it afterwards. The choice goes both to the local state,
 * which wins when reading, and to the cached story. A failure drops the local entry and refetches
 * the story.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';

import type { StoryPageResponse, StoryReaction, StoryResponse } from '@/api/content/storyRecords';
import { StoriesApi } from '@/services/backend/registry/content';
import { aLogger } from '@/services/logger/aLogger';

import { getStoryQueryKey } from '../../storyQueries';

/** The user's reaction to a slide, with an optimistic update. */
export function useReactions(storyId: string, slide: StoryPageResponse) {
  const client = useQueryClient();
  const queryKey = getStoryQueryKey(storyId);
  const slideId = slide.id;
  // Kept outside the cache: refetches of the story could return an older reaction.
  const [pending, setPending] = useState<Record<string, { reaction: StoryReaction } | undefined>>({});

  const saveNewReaction = async (reaction: StoryReaction) => {
    // A new object for each call, so its identity shows which call made the entry. If Like fails
    // after a tap on Dislike, the entry is no longer Like's `change`, and Dislike stays.
    const change = { reaction };
    setPending((known) => ({ ...known, [slideId]: change }));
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
      setPending((known) => (known[slideId] === change ? { ...known, [slideId]: undefined } : known));
      void client.invalidateQueries({ queryKey });
    }
  };

  // `??` lets a pending 0 win over an older `slide.reaction` of 1; `||` would bring the removed
  // reaction back.
  return { reaction: pending[slideId]?.reaction ?? slide.reaction ?? 0, saveNewReaction };
}

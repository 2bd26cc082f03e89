import { useRef } from 'react';
import { useDebouncedCallback } from 'use-debounce';

import type { FlatList } from '@/ui/kit/lists/FlatList';

const DEBOUNCE_MS = 300;
/** Stop after this time: a picture that loads late must not scroll the text away while the user reads. */
const FOLLOW_TIME_MS = 5000;

/**
 * Scrolls to the block at `index`, and again when pictures above it change their height. Sums up the heights, because
 * browsers do not call `onLayout` for blocks that only move.
 */
export function useScrollToBlock<Item>(index: number, blockCount: number) {
  const list = useRef<FlatList<Item>>(null);
  const heights = useRef<number[]>([]);
  const followsUntil = useRef(Infinity);

  const scroll = useDebouncedCallback(() => {
    if (Date.now() > followsUntil.current) return;
    followsUntil.current = Math.min(followsUntil.current, Date.now() + FOLLOW_TIME_MS);
    list.current?.scrollToOffset({
      offset: heights.current.reduce((sum, height) => sum + height, 0),
      animated: true,
    });
  }, DEBOUNCE_MS);

  return {
    list,
    reportHeight: (position: number, height: number) => {
      if (position >= index || index >= blockCount) return;
      heights.current[position] = height;
      scroll();
    },
    stopFollowing: () => {
      followsUntil.current = 0;
    },
  };
}

import { useRef } from 'react';
import { useDebouncedCallback } from 'use-debounce';

import type { FlatList } from '@/ui/kit/lists/FlatList';

const DELAY = 300;
/** Pictures that come later than this must not pull the text away from a reader. */
const FOLLOW_TIME = 5000;

/**
 * Brings the block at `index` to the top of a list, and again when a picture above it takes its shape. The place
 * is summed from the heights: a browser tells a list when a row grows, but not that the others have moved.
 */
export function useScrollToBlock<Item>(index: number, blockCount: number) {
  const list = useRef<FlatList<Item>>(null);
  const heights = useRef<number[]>([]);
  const followsUntil = useRef(Infinity);

  const scroll = useDebouncedCallback(() => {
    if (Date.now() > followsUntil.current) return;
    followsUntil.current = Math.min(followsUntil.current, Date.now() + FOLLOW_TIME);
    list.current?.scrollToOffset({
      offset: heights.current.reduce((sum, height) => sum + height, 0),
      animated: true,
    });
  }, DELAY);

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

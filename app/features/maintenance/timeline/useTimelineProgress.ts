import { useEffect } from 'react';
import { Easing, useSharedValue, withTiming } from 'react-native-reanimated';

import { layoutPadding, screenWidth } from '@/services/constants/layout';
import { whenIdle } from '@/ui/kit/overlays/whenIdle';

export const HISTORY_TO_PROGRESS_BAR_ITEM_DIM = 8;
export const HISTORY_TO_PROGRESS_BAR_ITEM_MARGIN = Math.round((screenWidth * 70) / 375);
/** Distance from the edge of the track to the first dot. */
export const HISTORY_TO_PROGRESS_TRACK_HP = 24;

/** If the marker would end beyond the first share of the screen width, the track scrolls it to the second. */
const SLIDES_FROM = 0.6;
const SLIDES_TO = 0.62;

/** Distance from the left edge of the first dot to the centre of dot `progress`, which can be a fraction. */
export function calcHistoryTOProgressPosition(progress: number): number {
  'worklet';
  return (
    progress * (HISTORY_TO_PROGRESS_BAR_ITEM_DIM + HISTORY_TO_PROGRESS_BAR_ITEM_MARGIN) +
    HISTORY_TO_PROGRESS_BAR_ITEM_DIM / 2
  );
}

/**
 * Animates the marker to `target`, one second for each maintenance. `animatedSV` counts maintenances,
 * `progressEqualizerSV` is the scroll offset of the track in points.
 */
export function useTimelineProgress(target: number, rest: number) {
  const animatedSV = useSharedValue(0);
  const progressEqualizerSV = useSharedValue(0);

  useEffect(() => {
    if (animatedSV.get() === target) return;
    const end = calcHistoryTOProgressPosition(target - rest) + layoutPadding + HISTORY_TO_PROGRESS_TRACK_HP;
    const timing = { duration: target * 1000, easing: Easing.bezier(0, 0, 0.58, 1) };
    whenIdle(() => {
      if (end > SLIDES_FROM * screenWidth)
        progressEqualizerSV.set(withTiming(SLIDES_TO * screenWidth - end, timing));
      animatedSV.set(withTiming(target, timing));
    });
  }, [animatedSV, progressEqualizerSV, rest, target]);

  return { animatedSV, progressEqualizerSV };
}

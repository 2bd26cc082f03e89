import { useEffect } from 'react';
import type { View } from 'react-native';
import {
  measure,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedRef,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnUI } from 'react-native-worklets';

import { screenHeight } from '@/services/constants/layout';

/** A view counts as visible once it is above the lowest 100 px of the screen. */
const VISIBLE_HEIGHT = screenHeight - 100;

/** Animates `value` to its target once the view with `ref` has been scrolled into view. */
export function useVisibleAnimation(toValue = 0, scrollOffsetSV?: SharedValue<number>) {
  const ref = useAnimatedRef<View>();
  const value = useSharedValue(0);
  const top = useSharedValue(scrollOffsetSV ? Infinity : 0);

  useEffect(() => {
    if (!scrollOffsetSV) return;
    scheduleOnUI(() => {
      const place = measure(ref);
      top.set(place ? place.pageY + scrollOffsetSV.get() : 0);
    });
  }, [ref, scrollOffsetSV, top]);

  useAnimatedReaction(
    () => ((scrollOffsetSV?.get() ?? 0) + VISIBLE_HEIGHT > top.get() ? toValue : null),
    (target, before) => {
      if (target !== null && target !== before) value.set(withTiming(target, { duration: 1000 }));
    },
    [toValue],
  );

  return { ref, value };
}

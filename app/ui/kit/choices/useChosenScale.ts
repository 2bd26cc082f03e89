import { useEffect } from 'react';
import { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';

/** Animates the scale of a mark: it grows when selected and shrinks to 0 when deselected. */
export function useChosenScale(isChosen: boolean) {
  const scale = useSharedValue(isChosen ? 1 : 0);
  useEffect(() => {
    scale.set(withSpring(isChosen ? 1 : 0));
  }, [isChosen, scale]);
  return useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
}

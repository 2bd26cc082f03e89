import { useEffect } from 'react';
import { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';

/** A mark that springs up when it is chosen and shrinks to nothing when it is not. */
export function useChosenScale(isChosen: boolean) {
  const scale = useSharedValue(isChosen ? 1 : 0);
  useEffect(() => {
    scale.set(withSpring(isChosen ? 1 : 0));
  }, [isChosen, scale]);
  return useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
}

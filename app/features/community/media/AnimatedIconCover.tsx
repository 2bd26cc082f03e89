import { type ComponentType, memo } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  ReduceMotion,
  type SharedValue,
  useAnimatedStyle,
  withDelay,
  withSpring,
  withTiming,
} from 'react-native-reanimated';

import { pointerEventsStyles } from '@/ui/kit/basics/pointerEventsStyles';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';

/** Swings slightly past its end. */
const POP = { damping: 8, mass: 0.8, stiffness: 100 };
const FLASH_DURATION = 1000;

interface AnimatedIconCoverProps {
  /** From 0, hidden, to 1, shown. */
  isShownProgress: SharedValue<number>;
  image?: ComponentType;
}

/** A sign that pops up in the middle of its parent. */
export const AnimatedIconCover = memo(function AnimatedIconCover({
  isShownProgress,
  image: Sign,
}: AnimatedIconCoverProps) {
  const popStyle = useAnimatedStyle(() => ({
    opacity: withTiming(isShownProgress.get(), { duration: 100 }),
    transform: [{ scale: withSpring(isShownProgress.get(), POP) }],
  }));
  return (
    <Animated.View
      aria-hidden
      style={[StyleSheet.absoluteFill, sharedLayoutStyles.center, pointerEventsStyles.none, popStyle]}
    >
      {Sign && <Sign />}
    </Animated.View>
  );
});

/** Shows a cover's sign for a second. */
export function flashCover(isShownProgress: SharedValue<number>, fading?: { duration: number }): void {
  'worklet';
  isShownProgress.set(1);
  // Reduced motion would skip the wait, and the sign with it.
  isShownProgress.set(withDelay(FLASH_DURATION, withTiming(0, fading), ReduceMotion.Never));
}

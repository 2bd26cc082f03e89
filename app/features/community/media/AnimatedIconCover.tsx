/*
 * Draws an icon centred over its parent and pops it in or out as a shared value changes between 0
 * and 1. `flashCover` writes that same value from a worklet, so an icon can appear and vanish
 * without a React render. The component takes the value only as a target and adds its own fade and
 * spring.
 */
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

const POP = { damping: 8, mass: 0.8, stiffness: 100 };
const FLASH_DURATION_MS = 1000;

interface AnimatedIconCoverProps {
  /** 0 is hidden, 1 is shown. */
  isShownProgress: SharedValue<number>;
  image?: ComponentType;
}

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

export function flashCover(isShownProgress: SharedValue<number>, fading?: { duration: number }): void {
  'worklet';
  // This jump must come first: the delayed animation holds the current value for 1000 ms and then
  // runs to 0.
  isShownProgress.set(1);
  // `ReduceMotion.Never`: with reduced motion on, the delay would be skipped and the icon never seen.
  isShownProgress.set(withDelay(FLASH_DURATION_MS, withTiming(0, fading), ReduceMotion.Never));
}

/*
 * Draws one floating toast and lets the user drag it upwards. The drag writes to `shift`, which
 * the container shares among its toasts, so they all move together. On release, a drag that is
 * long enough calls `onSwipeAway`, and in either case the shift returns to 0. The outer view
 * animates entry, exit and layout, and the inner one the drag, so their transforms stay apart.
 */
import { useRef } from 'react';
import { StyleSheet, type View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  FadeInUp,
  FadeOutUp,
  LinearTransition,
  type SharedValue,
  useAnimatedStyle,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { layoutPadding } from '@/services/constants/layout';
import { SectionErrorBoundary } from '@/ui/kit/boundaries/SectionErrorBoundary';
import { useDragGuard } from '@/ui/kit/overlays/useDragGuard';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import type { Toast } from './toastTypes';
import { ToastUI } from './ToastUI';

/**
 * In points. The comparison is strict, so a drag of exactly 24 springs back.
 */
const SWIPE_DISTANCE = 24;
/** A little longer than the animation of a closing toast. */
const FADE_OUT_MS = 400;

interface ToastItemProps {
  toast: Toast;
  /** The distance by which the user has dragged all toasts. */
  shift: SharedValue<number>;
  onSwipeAway: () => void;
}

export function ToastItem({ toast, shift, onSwipeAway }: ToastItemProps) {
  const themedStyles = useThemedStyles();

  const box = useRef<View>(null);
  useDragGuard(box);
  // Becomes active after 8 points upwards. The limit of 1000 downwards is practically out of
  // reach.
  const swipe = Gesture.Pan()
    .activeOffsetY([-8, 1000])
    .onUpdate((event) => {
      // Downward movement counts as 0, so the toasts cannot be pulled below their place.
      shift.set(Math.min(event.translationY, 0));
    })
    .onEnd(() => {
      // A shift of -30 counts as swiped away. The return then waits 400 ms, so closing toasts do
      // not slide back while they fade. The callback belongs to the React side, so this worklet
      // has to schedule it there.
      const isSwipedAway = shift.get() < -SWIPE_DISTANCE;
      if (isSwipedAway) scheduleOnRN(onSwipeAway);
      // Resets the position for persistent and new toasts.
      shift.set(withDelay(isSwipedAway ? FADE_OUT_MS : 0, withTiming(0)));
    });
  const shiftStyle = useAnimatedStyle(() => ({ transform: [{ translateY: shift.get() }] }));

  // Flattened, because react-native-web needs all parts of a shadow in one style.
  const boxStyle = StyleSheet.flatten([themedStyles.commonBGWithShadow, toastSharedStyles.toastContainer]);

  return (
    <Animated.View entering={FadeInUp} exiting={FadeOutUp} layout={LinearTransition}>
      <GestureDetector gesture={swipe}>
        <Animated.View ref={box} style={[boxStyle, shiftStyle]}>
          <SectionErrorBoundary data={toast}>
            <ToastUI {...toast} />
          </SectionErrorBoundary>
        </Animated.View>
      </GestureDetector>
    </Animated.View>
  );
}

/**
 * Flattened after the themed style, so this shadow radius and opacity win.
 */
export const toastSharedStyles = StyleSheet.create({
  toastContainer: {
    borderRadius: 10,
    marginHorizontal: layoutPadding,
    elevation: 6,
    shadowRadius: 3.7,
    shadowOpacity: 0.5,
  },
});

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
import { DrawingBoundary } from '@/ui/kit/boundaries/DrawingBoundary';
import { useDragGuard } from '@/ui/kit/overlays/useDragGuard';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import type { Toast } from './toastTypes';
import { ToastUI } from './ToastUI';

const SWIPE_DISTANCE = 24;
/** Longer than a toast takes to fade out. */
const FADING_TIME = 400;

interface ToastItemProps {
  toast: Toast;
  /** How far the finger has moved it, and all others with it. */
  shift: SharedValue<number>;
  onSwipeAway: () => void;
}

export function ToastItem({ toast, shift, onSwipeAway }: ToastItemProps) {
  const themedStyles = useThemedStyles();

  const box = useRef<View>(null);
  useDragGuard(box);
  const swipe = Gesture.Pan()
    .activeOffsetY([-8, 1000])
    .onUpdate((event) => {
      shift.set(Math.min(event.translationY, 0));
    })
    .onEnd(() => {
      const isSwipedAway = shift.get() < -SWIPE_DISTANCE;
      if (isSwipedAway) scheduleOnRN(onSwipeAway);
      // What stays, or comes next, finds its place again.
      shift.set(withDelay(isSwipedAway ? FADING_TIME : 0, withTiming(0)));
    });
  const shiftStyle = useAnimatedStyle(() => ({ transform: [{ translateY: shift.get() }] }));

  // Merged, because a browser draws the parts of a shadow only together.
  const boxStyle = StyleSheet.flatten([themedStyles.commonBGWithShadow, toastSharedStyles.toastContainer]);

  return (
    <Animated.View entering={FadeInUp} exiting={FadeOutUp} layout={LinearTransition}>
      <GestureDetector gesture={swipe}>
        <Animated.View ref={box} style={[boxStyle, shiftStyle]}>
          <DrawingBoundary data={toast}>
            <ToastUI {...toast} />
          </DrawingBoundary>
        </Animated.View>
      </GestureDetector>
    </Animated.View>
  );
}

export const toastSharedStyles = StyleSheet.create({
  toastContainer: {
    borderRadius: 10,
    marginHorizontal: layoutPadding,
    elevation: 6,
    shadowRadius: 3.7,
    shadowOpacity: 0.5,
  },
});

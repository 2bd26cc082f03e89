import { useEffect, useRef, useState } from 'react';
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
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { DrawingBoundary } from '@/ui/kit/boundaries/DrawingBoundary';
import { useDragGuard } from '@/ui/kit/overlays/useDragGuard';
import { useIsWindowOpen } from '@/ui/kit/overlays/useOverlayDoor';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import type { Toast } from './toastTypes';
import { ToastUI } from './ToastUI';
import { useToastsDispatch } from './useToastsDispatch';

const DEFAULT_TIMEOUT = 4000;
/** How long one that stays is seen whole. */
const WHOLE_FOR = 5000;
const SWIPE_DISTANCE = 24;
/** Longer than a toast takes to fade out. */
const FADING_TIME = 400;

interface ToastItemProps {
  toast: Toast;
  isNewest: boolean;
  /** How far the finger has moved it, and all others with it. */
  shift: SharedValue<number>;
  onSwipeAway: () => void;
}

/**
 * The box of one toast: comes and goes, and keeps its time. One that stays, or that a newer one has followed,
 * shrinks to a line, which a press makes whole again.
 */
export function ToastItem({ toast, isNewest, shift, onSwipeAway }: ToastItemProps) {
  const themedStyles = useThemedStyles();
  const dispatch = useToastsDispatch();
  const [shrunk, setShrunk] = useState<Toast>();
  const isLine = !isNewest || shrunk === toast;

  // A replaced or patched toast is a new record, so its time begins anew. Behind a window it is not seen.
  const isCovered = useIsWindowOpen();
  useEffect(() => {
    if (isCovered) return undefined;
    const { id, isAutoDismissible, autoDismissTimeout = DEFAULT_TIMEOUT } = toast;
    const timer = isAutoDismissible
      ? setTimeout(() => dispatch({ actionType: 'hide-by-id', id }), autoDismissTimeout)
      : setTimeout(() => setShrunk(toast), WHOLE_FOR);
    return () => clearTimeout(timer);
  }, [dispatch, isCovered, toast]);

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
  const boxStyle = StyleSheet.flatten([
    themedStyles.commonBGWithShadow,
    toastSharedStyles.toastContainer,
    isLine && styles.line,
  ]);

  return (
    <Animated.View
      entering={FadeInUp}
      exiting={FadeOutUp}
      layout={LinearTransition}
      style={isLine && styles.lineSlot}
    >
      <GestureDetector gesture={swipe}>
        <Animated.View ref={box} style={[boxStyle, shiftStyle]}>
          <DrawingBoundary data={toast}>
            <ToastUI {...toast} isLine={isLine} />
          </DrawingBoundary>
          {isLine && (
            <StyledTouchableOpacity
              accessibilityLabel={toast.message}
              style={StyleSheet.absoluteFill}
              onPress={() => dispatch({ actionType: 'bring-forward', id: toast.id })}
            />
          )}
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

const styles = StyleSheet.create({
  // No wider than its words: what lies beside it can be pressed.
  lineSlot: { alignSelf: 'center', maxWidth: '75%' },
  line: { marginHorizontal: 0 },
});

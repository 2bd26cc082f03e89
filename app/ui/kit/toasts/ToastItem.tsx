import { useEffect, useRef } from 'react';
import { StyleSheet, type View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  FadeInUp,
  FadeOutUp,
  LinearTransition,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { playHaptic } from '@/platform/haptics';
import { layoutPadding } from '@/services/constants/layout';
import { useDragGuard } from '@/ui/kit/overlays/useDragGuard';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { type Toast, ToastType } from './toastTypes';
import { ToastUI } from './ToastUI';
import { useToastsDispatch } from './useToastsDispatch';

const DEFAULT_TIMEOUT = 4000;
const SWIPE_DISTANCE = 24;

/** The box of one toast: comes and goes, keeps its time, can be swiped up. */
export function ToastItem({ toast }: { toast: Toast }) {
  const themedStyles = useThemedStyles();
  const dispatch = useToastsDispatch();
  // Merged, because a browser draws the parts of a shadow only together.
  const boxStyle = StyleSheet.flatten([themedStyles.commonBGWithShadow, toastSharedStyles.toastContainer]);
  const { id, type, isPersistent = false } = toast;

  // A replaced or patched toast is a new record, so its time begins anew.
  useEffect(() => {
    if (!toast.isAutoDismissible) return undefined;
    const timer = setTimeout(
      () => dispatch({ actionType: 'hide-by-id', id: toast.id }),
      toast.autoDismissTimeout ?? DEFAULT_TIMEOUT,
    );
    return () => clearTimeout(timer);
  }, [dispatch, toast]);

  useEffect(() => {
    if (type === ToastType.Error) playHaptic('heavy');
  }, [type]);

  const box = useRef<View>(null);
  useDragGuard(box);
  const shift = useSharedValue(0);
  const hide = () => dispatch({ actionType: 'hide-by-id', id });
  const swipe = Gesture.Pan()
    .enabled(!isPersistent)
    .activeOffsetY([-8, 1000])
    .onUpdate((event) => {
      shift.set(Math.min(event.translationY, 0));
    })
    .onEnd(() => {
      if (shift.get() < -SWIPE_DISTANCE) scheduleOnRN(hide);
      else shift.set(withTiming(0));
    });
  const shiftStyle = useAnimatedStyle(() => ({ transform: [{ translateY: shift.get() }] }));

  return (
    <Animated.View entering={FadeInUp} exiting={FadeOutUp} layout={LinearTransition}>
      <GestureDetector gesture={swipe}>
        <Animated.View ref={box} style={[boxStyle, shiftStyle]}>
          <ToastUI {...toast} />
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

import { useContext, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { playHaptic } from '@/platform/haptics';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { useDragGuard } from '@/ui/kit/overlays/useDragGuard';

import { MOST_SHOWN } from './changeToasts';
import { ToastsContext, useAreToastsShown } from './shownToasts';
import { ToastItem } from './ToastItem';
import { type Toast, ToastType } from './toastTypes';
import { useToastsDispatch } from './useToastsDispatch';

/** The height of the highest top bar. */
const TOP_BAR_ROOM = 72;
const SWIPE_DISTANCE = 24;
/** Longer than a toast takes to fade out. */
const FADING_TIME = 400;

/**
 * Draws the newest toasts below the top bar, the newest of them first and whole. Lies over all screens and
 * their dialogs. A swipe up clears them all, also those that wait.
 */
export function ToastContainer() {
  const safeAreaStyles = useSafeAreaStyles();
  const dispatch = useToastsDispatch();
  const toasts = useContext(ToastsContext);
  const isShown = useAreToastsShown();
  useErrorHaptics(toasts, isShown);

  const floating = toasts.filter(({ hasOwnRoom }) => !hasOwnRoom);
  const newest = floating.at(-1);

  const pile = useRef<View>(null);
  useDragGuard(pile);
  const shift = useSharedValue(0);
  const clear = () =>
    floating.forEach(({ id, isPersistent }) => !isPersistent && dispatch({ actionType: 'hide-by-id', id }));
  const swipe = Gesture.Pan()
    .activeOffsetY([-8, 1000])
    .onUpdate((event) => {
      shift.set(Math.min(event.translationY, 0));
    })
    .onEnd(() => {
      const isCleared = shift.get() < -SWIPE_DISTANCE;
      if (isCleared) scheduleOnRN(clear);
      // What stays, or comes next, finds its place again.
      shift.set(withDelay(isCleared ? FADING_TIME : 0, withTiming(0)));
    });
  const shiftStyle = useAnimatedStyle(() => ({ transform: [{ translateY: shift.get() }] }));

  return (
    <View
      testID="TOASTS"
      aria-live="polite"
      style={[styles.container, safeAreaStyles.topPosition, !isShown && styles.hidden]}
    >
      <GestureDetector gesture={swipe}>
        <Animated.View ref={pile} style={[styles.pile, shiftStyle]}>
          {isShown &&
            floating
              .slice(-MOST_SHOWN)
              .map((toast) => <ToastItem key={toast.id} toast={toast} isNewest={toast === newest} />)}
        </Animated.View>
      </GestureDetector>
    </View>
  );
}

/** One impulse for each new error, however often it is drawn. */
function useErrorHaptics(toasts: readonly Toast[], isShown: boolean): void {
  const felt = useRef<readonly string[]>([]);
  useEffect(() => {
    if (!isShown) return;
    const errors = toasts.filter(({ type }) => type === ToastType.Error).map(({ id }) => id);
    if (errors.some((id) => !felt.current.includes(id))) playHaptic('heavy');
    felt.current = errors;
  }, [toasts, isShown]);
}

const styles = StyleSheet.create({
  container: {
    position: 'absolute',
    left: 0,
    right: 0,
    marginTop: TOP_BAR_ROOM,
    // Above the dialogs, whose own commands may fail.
    zIndex: 100_000,
    pointerEvents: 'box-none',
  },
  pile: { flexDirection: 'column-reverse', gap: 8, pointerEvents: 'box-none' },
  // Toasts that are only taken away would fade out over the lock.
  hidden: { display: 'none' },
});

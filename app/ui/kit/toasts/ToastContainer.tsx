import { useContext, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { playHaptic } from '@/platform/haptics';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';

import { isBanner } from './changeToasts';
import { getLastTouchY } from './lastTouch';
import { ToastsContext, useAreToastsShown } from './shownToasts';
import { ToastItem } from './ToastItem';
import { ToastTimer } from './ToastTimer';
import { type Toast, ToastType } from './toastTypes';
import { useToastsDispatch } from './useToastsDispatch';

const TOP_BAR_ROOM = 72;
/** The height of a toast with buttons. */
const TOAST_HEIGHT = 94;
/** Half the height of the highest control, plus a gap. */
const HALF_A_CONTROL = 52;

/** The short toasts, below the top bar and above everything else, newest first. A swipe up closes them all. */
export function ToastContainer() {
  const safeAreaStyles = useSafeAreaStyles();
  const dispatch = useToastsDispatch();
  const toasts = useContext(ToastsContext);
  const isShown = useAreToastsShown();
  useErrorHaptics(toasts, isShown);

  const floating = toasts.filter((toast) => !isBanner(toast));
  const marginTop = useToastPosition(floating, safeAreaStyles.topPosition.top);

  /** The shift of all toasts while the user drags one. */
  const shift = useSharedValue(0);
  const clear = () =>
    floating.forEach(({ id, isPersistent }) => !isPersistent && dispatch({ actionType: 'hide-by-id', id }));

  return (
    <View
      testID="TOASTS"
      aria-live="polite"
      style={[styles.container, safeAreaStyles.topPosition, { marginTop }, !isShown && styles.hidden]}
    >
      {isShown &&
        floating.map((toast) => <ToastItem key={toast.id} toast={toast} shift={shift} onSwipeAway={clear} />)}
      {toasts.map((toast) => (
        <ToastTimer key={toast.id} toast={toast} />
      ))}
    </View>
  );
}

/**
 * Positions toasts below the control that was tapped last: a toast is mostly about that control, and the user may
 * need it next.
 */
function useToastPosition(toasts: readonly Toast[], top: number): number {
  const newestId = toasts.at(-1)?.id;
  const [place, setPlace] = useState({ newestId, y: TOP_BAR_ROOM });
  if (newestId !== place.newestId) {
    const touchY = getLastTouchY() - top;
    const isCovered = touchY > TOP_BAR_ROOM && touchY < TOP_BAR_ROOM + toasts.length * TOAST_HEIGHT;
    setPlace({ newestId, y: isCovered ? touchY + HALF_A_CONTROL : TOP_BAR_ROOM });
  }
  return place.y;
}

/** Vibrates once for each new error, not for each render. */
function useErrorHaptics(toasts: readonly Toast[], isShown: boolean): void {
  const reportedIds = useRef<readonly string[]>([]);
  useEffect(() => {
    if (!isShown) return;
    const errors = toasts.filter(({ type }) => type === ToastType.Error).map(({ id }) => id);
    if (errors.some((id) => !reportedIds.current.includes(id))) playHaptic('heavy');
    reportedIds.current = errors;
  }, [toasts, isShown]);
}

const styles = StyleSheet.create({
  container: {
    position: 'absolute',
    left: 0,
    right: 0,
    flexDirection: 'column-reverse',
    gap: 8,
    // Above the dialogs, whose commands may also show an error.
    zIndex: 100_000,
    pointerEvents: 'box-none',
  },
  // `display: none`, because removed toasts would fade out above the lock.
  hidden: { display: 'none' },
});

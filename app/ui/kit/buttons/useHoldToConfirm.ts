import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useEffect, useRef } from 'react';
import { type GestureResponderEvent, Platform, type PressableProps, type ViewStyle } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { useIsBlocked } from '@/platform/uiBlockers';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { triggerWithDefaultHapticFeedback } from '@/services/utils/haptics';
import { ToastType } from '@/ui/kit/toasts/toastTypes';
import { useToastsDispatch } from '@/ui/kit/toasts/useToastsDispatch';

const BROWSER_RELEASES = ['mouseup', 'touchend', 'keyup'];

/** Set it on the button: a browser would select the text of a held button, which cancels the touch. */
export const heldStyle = { userSelect: 'none' } as ViewStyle;

export interface HoldEvents {
  /** Called when the button was held long enough; `onConfirm` follows on release. */
  onLongPress?: PressableProps['onLongPress'];
  /** Called on release, even if it was too early. */
  onEnded?: () => void;
  onCancelled?: () => void;
  onActiveStateChange?: (isPressed: boolean) => void;
}

interface HoldOptions extends HoldEvents, Pick<PressableProps, 'onPressIn' | 'onPressOut' | 'onBlur'> {
  /** In milliseconds. */
  duration: number;
  /** Setting it to false also cancels a hold in progress. */
  isEnabled: boolean;
  /** Identifies the action. A change cancels a hold in progress: "Lock" must not become "Unlock" while held. */
  purpose?: unknown;
  onConfirm: () => void;
  /** By default a tap shows a toast that the button must be held. */
  onTap?: ((event: GestureResponderEvent) => void) | null;
}

interface Hold {
  isArmed: boolean;
  isKeyPress: boolean;
  timer: ReturnType<typeof setTimeout>;
}

/** For the release of a key, react-native-web passes the browser's event without React's wrapper. */
const getEventType = (event: GestureResponderEvent) =>
  ((event.nativeEvent ?? event) as { type?: string }).type;

function isOnButton({ currentTarget, nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
  const { left, right, top, bottom } = (currentTarget as unknown as Element).getBoundingClientRect();
  return pageX >= left && pageX <= right && pageY >= top && pageY <= bottom;
}

/**
 * Handlers for a button that must be held. It confirms only when the finger is lifted on the button after the full
 * duration. It does not confirm when the finger has left the button, when a scroll view or the system has taken over
 * the touch, or when the app was locked. A pressable calls `onPressOut` in all these cases. On the phone `onPress`
 * follows only a release on the button. A browser does not call it reliably, but its event type shows the reason.
 */
export function useHoldToConfirm({ duration, isEnabled, purpose, onConfirm, onTap, ...events }: HoldOptions) {
  const isBrowser = Platform.OS === 'web';
  const isPressed = useSharedValue(false);
  const hold = useRef<Hold>(undefined);
  /** Replaces the tap when `onPress` is called together with the end of a hold. */
  const afterHold = useRef<(event: GestureResponderEvent) => void>(undefined);
  const dispatch = useToastsDispatch();
  // A button below the lock still receives the release.
  const isLocked = useIsBlocked('lock');
  const isLive = isEnabled && !isLocked;
  const screen = useContext(NavigationContext);

  const tap = (event: GestureResponderEvent) => {
    if (onTap) return onTap(event);
    return dispatch({
      actionType: 'distinct-message-push',
      type: ToastType.Info,
      message: localizedStrings.screenReader.holdToConfirm,
      isAutoDismissible: true,
    });
  };

  const dropHold = useCallback(() => {
    const dropped = hold.current;
    clearTimeout(dropped?.timer);
    hold.current = undefined;
    isPressed.set(false);
    return dropped;
  }, [isPressed]);
  // A browser does not call `onPressOut` for a button that was disabled while held.
  useEffect(() => () => void dropHold(), [isLive, purpose, dropHold]);

  const cancel = () => {
    if (!dropHold()) return;
    events.onCancelled?.();
    events.onActiveStateChange?.(false);
  };

  const handlePressIn = (event: GestureResponderEvent) => {
    events.onPressIn?.(event);
    dropHold();
    if (!isLive) return;
    const started: Hold = {
      isArmed: false,
      isKeyPress: 'key' in event.nativeEvent,
      timer: setTimeout(() => {
        events.onLongPress?.(event);
        started.isArmed = true;
        triggerWithDefaultHapticFeedback();
      }, duration),
    };
    hold.current = started;
    isPressed.set(true);
    events.onActiveStateChange?.(true);
  };

  const handlePressOut = (event: GestureResponderEvent) => {
    events.onPressOut?.(event);
    const ended = dropHold();
    if (!ended) return;
    let isReleased = false;
    const release = () => {
      isReleased = true;
      events.onEnded?.();
      // Another screen may have opened above the button while it was held.
      if (!isLive || screen?.isFocused() === false) return;
      if (ended.isArmed) onConfirm();
      // For a short click or tap, the browser calls `onPress` itself.
      else if (ended.isKeyPress || !isBrowser) tap(event);
    };

    if (!isBrowser) afterHold.current = release;
    else {
      if (BROWSER_RELEASES.includes(getEventType(event) ?? '')) {
        // Prevents a click on what is behind a dialog that `onConfirm` closes.
        if (ended.isArmed) event.preventDefault();
        release();
      }
      if (ended.isArmed || ended.isKeyPress) afterHold.current = () => undefined;
    }
    setTimeout(() => {
      afterHold.current = undefined;
      if (!isReleased && ended.isArmed) events.onCancelled?.();
    }, 0);
    events.onActiveStateChange?.(false);
  };

  const handlePress = (event: GestureResponderEvent) => {
    // A browser repeats the click while Enter is held.
    if (hold.current?.isKeyPress) return;
    const handleAfterHold = afterHold.current;
    afterHold.current = undefined;
    // For a very short tap, the phone calls `onPress` before `onPressOut`.
    if (dropHold()) events.onActiveStateChange?.(false);
    if (handleAfterHold) handleAfterHold(event);
    else if (isLive) tap(event);
  };

  const handlers = {
    accessibilityHint: localizedStrings.screenReader.holdToConfirm,
    onPressIn: handlePressIn,
    onPressOut: handlePressOut,
    onPress: handlePress,
    // If another window has the focus when the key is released, no event arrives.
    onBlur: (event) => {
      events.onBlur?.(event);
      cancel();
    },
    ...(isBrowser
      ? {
          onPressMove: (event) => {
            if (hold.current && !isOnButton(event)) cancel();
          },
          // Without `onLongPress`, the browser's context menu would cancel the touch.
          onLongPress: () => undefined,
          delayLongPress: duration,
        }
      : // By default, the phone accepts a release beside the button. With `onLongPress` it skips `onPress`.
        { pressRetentionOffset: 0, onLongPress: undefined }),
  } satisfies PressableProps;
  return { isPressed, handlers };
}

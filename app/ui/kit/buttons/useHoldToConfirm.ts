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

/** Belongs on the button: a browser would select the caption of a held one, which ends the touch. */
export const heldStyle = { userSelect: 'none' } as ViewStyle;

export interface HoldEvents {
  /** The button has been held long enough; it waits for the release. */
  onLongPress?: PressableProps['onLongPress'];
  /** The finger was lifted, in time or too early. */
  onEnded?: () => void;
  onCancelled?: () => void;
  onActiveStateChange?: (isPressed: boolean) => void;
}

interface HoldOptions extends HoldEvents, Pick<PressableProps, 'onPressIn' | 'onPressOut' | 'onBlur'> {
  /** In milliseconds. */
  duration: number;
  /** False also ends a hold that has begun. */
  isEnabled: boolean;
  /** What a hold would do. A change ends a hold that has begun: "Lock" must not become "Unlock" under the finger. */
  purpose?: unknown;
  onConfirm: () => void;
  /** Without it a tap tells that the button has to be held. */
  onTap?: ((event: GestureResponderEvent) => void) | null;
}

interface Hold {
  isArmed: boolean;
  isByKey: boolean;
  timer: ReturnType<typeof setTimeout>;
}

/** The release of a key arrives as the browser's own event, without React's wrapping. */
const getEventType = (event: GestureResponderEvent) =>
  ((event.nativeEvent ?? event) as { type?: string }).type;

function isOnButton({ currentTarget, nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
  const { left, right, top, bottom } = (currentTarget as unknown as Element).getBoundingClientRect();
  return pageX >= left && pageX <= right && pageY >= top && pageY <= bottom;
}

/**
 * The one way to confirm by holding: only when a full hold ends with the finger lifted on the button. One that has
 * slid off, that a scroll view or the system takes away, or that meets the lock confirms nothing. A pressable
 * reports all of them alike as the end of the press. The phone follows a release on the button with a press; a
 * browser does not do that reliably, but names the event.
 */
export function useHoldToConfirm({ duration, isEnabled, purpose, onConfirm, onTap, ...events }: HoldOptions) {
  const isBrowser = Platform.OS === 'web';
  const isPressed = useSharedValue(false);
  const hold = useRef<Hold>(undefined);
  /** Takes the place of a tap for the press that is reported together with the end of the hold. */
  const afterHold = useRef<(event: GestureResponderEvent) => void>(undefined);
  const dispatch = useToastsDispatch();
  // Under the lock the button still hears the release.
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
  // A browser reports no end of the press to a button that has been disabled.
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
      isByKey: 'key' in event.nativeEvent,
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
      // Another screen may have come between the finger and the button.
      if (!isLive || screen?.isFocused() === false) return;
      if (ended.isArmed) onConfirm();
      // A short click of a mouse or a finger is reported as a press by itself.
      else if (ended.isByKey || !isBrowser) tap(event);
    };

    if (!isBrowser) afterHold.current = release;
    else {
      if (BROWSER_RELEASES.includes(getEventType(event) ?? '')) {
        // Or the browser may still click there, on what lies behind a dialog that this closes.
        if (ended.isArmed) event.preventDefault();
        release();
      }
      if (ended.isArmed || ended.isByKey) afterHold.current = () => undefined;
    }
    setTimeout(() => {
      afterHold.current = undefined;
      if (!isReleased && ended.isArmed) events.onCancelled?.();
    }, 0);
    events.onActiveStateChange?.(false);
  };

  const handlePress = (event: GestureResponderEvent) => {
    // A browser clicks again and again while Enter is held.
    if (hold.current?.isByKey) return;
    const instead = afterHold.current;
    afterHold.current = undefined;
    // The phone reports a very short press before its end.
    if (dropHold()) events.onActiveStateChange?.(false);
    if (instead) instead(event);
    else if (isLive) tap(event);
  };

  const handlers = {
    accessibilityHint: localizedStrings.screenReader.holdToConfirm,
    onPressIn: handlePressIn,
    onPressOut: handlePressOut,
    onPress: handlePress,
    // The release of a key in another window is never heard here.
    onBlur: (event) => {
      events.onBlur?.(event);
      cancel();
    },
    ...(isBrowser
      ? {
          onPressMove: (event) => {
            if (hold.current && !isOnButton(event)) cancel();
          },
          // Only with a long press of its own does the pressable keep the browser's menu from ending the touch.
          onLongPress: () => undefined,
          delayLongPress: duration,
        }
      : // The phone would count a finger beside the button as one on it, and send no press after a long one.
        { pressRetentionOffset: 0, onLongPress: undefined }),
  } satisfies PressableProps;
  return { isPressed, handlers };
}

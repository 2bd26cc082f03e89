import { useCallback, useEffect, useRef } from 'react';
import { type GestureResponderEvent, Platform, type PressableProps } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { triggerWithDefaultHapticFeedback } from '@/services/utils/haptics';

/** A finger that slides this far has changed its mind. */
const ESCAPE_DISTANCE = 48;

const isBrowser = Platform.OS === 'web';
const BROWSER_RELEASES = ['mouseup', 'touchend', 'keyup'];

export interface HoldEvents {
  /** The button has been held long enough; it waits for the release. */
  onLongPress?: () => void;
  /** The finger was lifted, in time or too early. */
  onEnded?: () => void;
  onCancelled?: () => void;
  onActiveStateChange?: (isPressed: boolean) => void;
}

interface HoldOptions extends HoldEvents {
  /** In milliseconds. */
  duration: number;
  isEnabled: boolean;
  onConfirm: () => void;
  onTap: () => void;
}

interface Hold {
  isArmed: boolean;
  isByKey: boolean;
  start: { pageX: number; pageY: number };
  timer: ReturnType<typeof setTimeout>;
}

/** The release of a key arrives as the browser's own event, without React's wrapping. */
const getEventType = (event: GestureResponderEvent) =>
  ((event.nativeEvent ?? event) as { type?: string }).type;

/**
 * Confirms only when a full hold ends in a real release: a touch that a scroll view or the system takes away
 * confirms nothing. A pressable reports both alike as the end of the press. The phone follows a release with a
 * press; a browser does not do that reliably, but names the event.
 */
export function useHoldToConfirm({ duration, isEnabled, onConfirm, onTap, ...events }: HoldOptions) {
  const isPressed = useSharedValue(false);
  const hold = useRef<Hold>(undefined);
  /** Takes the place of a tap for the press that is reported together with the end of the hold. */
  const afterHold = useRef<() => void>(undefined);

  const dropHold = useCallback(() => {
    const dropped = hold.current;
    clearTimeout(dropped?.timer);
    hold.current = undefined;
    isPressed.set(false);
    return dropped;
  }, [isPressed]);
  // A browser reports no end of the press to a button that has been disabled.
  useEffect(() => () => void dropHold(), [isEnabled, dropHold]);

  const cancel = () => {
    if (!dropHold()) return;
    events.onCancelled?.();
    events.onActiveStateChange?.(false);
  };

  const handlePressIn = ({ nativeEvent }: GestureResponderEvent) => {
    dropHold();
    const started: Hold = {
      isArmed: false,
      isByKey: 'key' in nativeEvent,
      start: { pageX: nativeEvent.pageX, pageY: nativeEvent.pageY },
      timer: setTimeout(() => {
        events.onLongPress?.();
        started.isArmed = true;
        triggerWithDefaultHapticFeedback();
      }, duration),
    };
    hold.current = started;
    isPressed.set(true);
    events.onActiveStateChange?.(true);
  };

  const handlePressOut = (event: GestureResponderEvent) => {
    const ended = dropHold();
    if (!ended) return;
    let isReleased = false;
    const release = () => {
      isReleased = true;
      events.onEnded?.();
      if (!isEnabled) return;
      if (ended.isArmed) onConfirm();
      // A short click of a mouse or a finger is reported as a press by itself.
      else if (ended.isByKey || !isBrowser) onTap();
    };

    if (!isBrowser) afterHold.current = release;
    else {
      if (BROWSER_RELEASES.includes(getEventType(event) ?? '')) release();
      if (ended.isArmed || ended.isByKey) afterHold.current = () => undefined;
    }
    setTimeout(() => {
      afterHold.current = undefined;
      if (!isReleased && ended.isArmed) events.onCancelled?.();
    }, 0);
    events.onActiveStateChange?.(false);
  };

  const handlePress = () => {
    // A browser clicks again and again while Enter is held.
    if (hold.current?.isByKey) return;
    const instead = afterHold.current;
    afterHold.current = undefined;
    // The phone reports a very short press before its end.
    if (dropHold()) events.onActiveStateChange?.(false);
    if (instead) instead();
    else if (isEnabled) onTap();
  };

  const handlers: PressableProps = {
    onPressIn: handlePressIn,
    onPressOut: handlePressOut,
    onPress: handlePress,
    onPressMove: ({ nativeEvent: { pageX, pageY } }) => {
      const start = hold.current?.start;
      if (start && Math.hypot(pageX - start.pageX, pageY - start.pageY) > ESCAPE_DISTANCE) cancel();
    },
    // The release of a key in another window is never heard here.
    onBlur: cancel,
    // Only with a long press of its own does the pressable keep the browser's menu from ending the touch.
    ...(isBrowser && { onLongPress: () => undefined, delayLongPress: duration }),
  };
  return { isPressed, handlers };
}

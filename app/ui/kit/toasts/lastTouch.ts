import type { GestureResponderEvent } from 'react-native';

let touchY = 0;

/** The vertical position in the window at which the last touch started. */
export const getLastTouchY = () => touchY;

/** For `onStartShouldSetResponderCapture`. Returns false, so that the touched element still gets the event. */
export function recordTouch({ nativeEvent }: GestureResponderEvent): boolean {
  touchY = nativeEvent.pageY;
  return false;
}

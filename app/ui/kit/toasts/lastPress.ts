import type { GestureResponderEvent } from 'react-native';

let pressedY = 0;

/** The vertical position in the window at which the last touch started. */
export const getPressedY = () => pressedY;

/** For `onStartShouldSetResponderCapture`. Returns false, so that the touched element still gets the event. */
export function notePress({ nativeEvent }: GestureResponderEvent): boolean {
  pressedY = nativeEvent.pageY;
  return false;
}

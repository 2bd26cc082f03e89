import type { GestureResponderEvent } from 'react-native';

let pressedY = 0;

/** Where the last press on the screens began, from their top. */
export const getPressedY = () => pressedY;

/** For the capture phase of a press, which it leaves to whatever lies below. */
export function notePress({ nativeEvent }: GestureResponderEvent): boolean {
  pressedY = nativeEvent.pageY;
  return false;
}

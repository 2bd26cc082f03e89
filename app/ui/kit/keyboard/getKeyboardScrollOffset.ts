/** The distance between the touched point and the keyboard after scrolling. */
const BOTTOM_OFFSET = 50;

interface KeyboardScroll {
  /** The height of the keyboard in this animation frame. */
  frameHeight: number;
  /** The height of the open keyboard; 0 while unknown. */
  keyboardHeight: number;
  windowHeight: number;
  /** The position of the last touch in the window, used as the position of the focused field. */
  touchY: number;
  /** The scroll offset at that touch. */
  touchOffset: number;
}

/** Returns the scroll offset for this animation frame, or null if the touched point stays visible anyway. */
export function getKeyboardScrollOffset({
  frameHeight,
  keyboardHeight,
  windowHeight,
  touchY,
  touchOffset,
}: KeyboardScroll): number | null {
  'worklet';
  const covered = keyboardHeight - (windowHeight - touchY) + BOTTOM_OFFSET;
  if (keyboardHeight <= 0 || covered < 0) return null;
  return touchOffset + Math.max((frameHeight / keyboardHeight) * covered, 0);
}

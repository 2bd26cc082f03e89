/** Distance between the touched point and the keyboard once the content has scrolled. */
const BOTTOM_OFFSET = 50;

interface KeyboardScroll {
  /** Height of the keyboard in this frame. */
  frameHeight: number;
  /** Height of the keyboard once it is open, 0 while it is unknown. */
  keyboardHeight: number;
  windowHeight: number;
  /** Window position of the last touch, which stands for the field that it focused. */
  touchY: number;
  /** Scroll offset at the moment of that touch. */
  touchOffset: number;
}

/** Where the content belongs in this frame; null when the touched point stays in sight anyway. */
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

/** The distance between the focused field and the keyboard. */
export const KEYBOARD_MARGIN = 50;

interface ScrollState {
  offset: number;
  keyboardHeight: number;
  contentHeight: number;
  screenHeight: number;
}

/** Returns the scroll offset of a form after the keyboard has closed, without empty space at the end. */
export function getOffsetAfterKeyboard({
  offset,
  keyboardHeight,
  contentHeight,
  screenHeight,
}: ScrollState): number {
  if (offset <= keyboardHeight) return 0;
  const covered = keyboardHeight + KEYBOARD_MARGIN;
  const isNearEnd = offset + covered + screenHeight > contentHeight;
  return Math.max(isNearEnd ? offset - covered : offset, 0);
}

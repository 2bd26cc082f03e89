/** Distance between the focused field and the keyboard. */
export const KEYBOARD_MARGIN = 50;

interface ScrollState {
  offset: number;
  keyboardHeight: number;
  contentHeight: number;
  screenHeight: number;
}

/** Where a form belongs once the keyboard has gone: no empty room stays where the keyboard was. */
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

/*
 * Checks the scroll offset around the margin, during opening and closing, and without a known
 * keyboard height.
 */
import { getKeyboardScrollOffset } from './getKeyboardScrollOffset';

/**
 * The keyboard's edge is at 800 - 300 = 500. A touch at 600 gives 300 - 200 + 50 = 150 to scroll,
 * so the offset ends at 20 + 150 = 170 and is 20 + 75 = 95 half way.
 */
const open = { frameHeight: 300, keyboardHeight: 300, windowHeight: 800, touchOffset: 20 };

it.each([
  ['a point above the margin stays', { ...open, touchY: 449 }, null],
  ['a point at the margin stays', { ...open, touchY: 450 }, 20],
  ['a point 100 below the edge of the keyboard', { ...open, touchY: 600 }, 170],
  ['half way', { ...open, touchY: 600, frameHeight: 150 }, 95],
  ['back when the keyboard has closed', { ...open, touchY: 600, frameHeight: 0 }, 20],
  ['no known keyboard', { ...open, touchY: 790, frameHeight: 0, keyboardHeight: 0 }, null],
])('%s', (_, scroll, offset) => {
  expect(getKeyboardScrollOffset(scroll)).toBe(offset);
});

/*
 * Checks the early return, the clamp at 0 and both sides of the near-end limit.
 */
import { getOffsetAfterKeyboard } from './getOffsetAfterKeyboard';

// With 350 covered, offset 900 needs 2050: too much for 2000, so it drops to 550, but just enough
// for 2050.
it.each([
  { offset: 300, contentHeight: 3000, expected: 0 },
  { offset: 301, contentHeight: 1000, expected: 0 },
  { offset: 900, contentHeight: 2000, expected: 550 },
  { offset: 900, contentHeight: 2050, expected: 900 },
])('$offset of $contentHeight goes to $expected', ({ expected, ...scroll }) => {
  expect(getOffsetAfterKeyboard({ ...scroll, keyboardHeight: 300, screenHeight: 800 })).toBe(expected);
});

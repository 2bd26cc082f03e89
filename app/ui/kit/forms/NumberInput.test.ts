/*
 * Pins how text becomes a whole number: fractions are rounded, text without digits gives 0, and
 * empty text stays empty.
 */
import { readWholeNumber } from './NumberInput';

test.each([
  ['150', 150],
  ['12a', 12],
  ['1.6', 2],
  ['1,6', 2],
  ['0.5', 1],
  ['1 500 000 ₽', 1_500_000],
  ['1.500,50', 1501],
  ['-5', -5],
  ['abc', 0],
  ['Infinity', 0],
  ['', ''],
])('"%s" is read as %j', (text, expected) => {
  expect(readWholeNumber(text)).toBe(expected);
});

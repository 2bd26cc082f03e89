/*
 * Checks how backend values are read as dates and written as text. The same malformed values run
 * through both readers, which must return undefined instead of throwing or giving an invalid date.
 */
import { ru } from 'date-fns/locale/ru';

import { formatDate, readDate, readTime } from './dates';

/**
 * Months count from 0, so this is 5 March 2024, 12:00 local time.
 */
const noon = new Date(2024, 2, 5, 12);
/**
 * `new Date(NaN)` is a real `Date` object, so a check of its class alone would let it through.
 */
const noDates = [undefined, null, '', 'soon', '2024-13-45', true, {}, [], NaN, new Date(NaN)];

// The ISO text with "Z" and the one without an offset give the same instant in any time zone,
// because `noon` is local. The number is refused here but accepted below.
test.each<[unknown, Date | undefined]>([
  ['2024-03-05T12:00:00', noon],
  [noon.toISOString(), noon],
  ['2024-03-05', new Date(2024, 2, 5)],
  [noon, noon],
  [noon.getTime(), undefined],
  ...noDates.map((value): [unknown, undefined] => [value, undefined]),
])('reads %p as a date', (value, expected) => {
  expect(readDate(value)).toEqual(expected);
});

test.each<[unknown, Date | undefined]>([
  [noon.getTime(), noon],
  [String(noon.getTime()), noon],
  ['2024-03-05T12:00:00', noon],
  ...noDates.map((value): [unknown, undefined] => [value, undefined]),
])('reads %p as a time', (value, expected) => {
  expect(readTime(value)).toEqual(expected);
});

// 7 gives "" because a number is not taken as a timestamp here.
test.each([
  ['2024-03-05', '5 марта'],
  [7, ''],
  ['soon', ''],
])('writes %p', (value, expected) => {
  // Passing the locale keeps the result independent of the app's default.
  expect(formatDate(value, 'd MMMM', ru)).toBe(expected);
});

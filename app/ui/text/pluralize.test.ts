/*
 * Checks noun and verb forms, mainly at counts where the last digit alone would mislead.
 */
import { pluralize, pluralizeVerb } from './pluralize';

const russian = ['месяц', 'месяца', 'месяцев'];

// -1 % 10 is -1 in JavaScript, so -1 falls through to the last form.
test.each([
  [[1, 21, 101], 'месяц'],
  [[2, 4, 22, 104], 'месяца'],
  [[0, 5, 11, 14, 20, 25, 111, 114, -1], 'месяцев'],
])('%j: %s', (counts, form) => {
  expect(counts.map((count) => pluralize(count, russian))).toEqual(counts.map(() => form));
});

test.each([
  [0, ['car'], '0 car'],
  [2, ['car'], '2 cars'],
  [1, ['Winner', 'Winners'], '1 Winner'],
  [3, ['Winner', 'Winners'], '3 Winners'],
  [3, undefined, '3 '],
  [undefined, ['car'], '— car'],
])('%s of %j: %s', (count, forms, expected) => {
  expect(pluralize(count as number, forms, true)).toBe(expected);
});

// 21,000 is judged as 21 and gets the first form; 1500 is not a whole number of thousands and is
// judged as it is.
test.each([
  [[1, 21, 1000, 21_000, 101_000], 'one'],
  [[2, 2000, 23_000], 'few'],
  [[0, 11, 1500, 5000, 11_000, 1_000_000, 1_000_001], 'many'],
])('verb for %j: %s', (counts, form) => {
  expect(counts.map((count) => pluralizeVerb(count, ['one', 'few', 'many']))).toEqual(counts.map(() => form));
});

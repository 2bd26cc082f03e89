/*
 * Checks the colour for each kind of bound, at the bounds and around them.
 */
import { getProgressBarColor, type ProgressBounds } from './getProgressBarColor';

/**
 * Ratings stand in for colours, so the table below reads as a verdict per value.
 */
const theme = { red200: 'bad', warning: 'poor', primary400: 'good' };

it.each<[ProgressBounds['boundType'], number, number, Record<number, string>]>([
  ['highIsGood', 20, 60, { 20: 'bad', 40: 'poor', 60: 'good' }],
  ['highIsGood', 0, 60, { 0: 'poor' }],
  ['lowIsGood', 0, 60, { 0: 'good', 1: 'poor', 60: 'bad' }],
  ['averageIsGood', 10, 90, { 5: 'poor', 10: 'good', 90: 'good', 95: 'poor' }],
  [undefined, 20, 60, { 0: 'good' }],
])('colours %s between %d and %d', (boundType, lowBound, highBound, colors) => {
  // Object keys are strings, hence `Number`. Keys and values come in the same order, so the two
  // arrays can be compared.
  const colorOf = (value: string) =>
    getProgressBarColor(Number(value), { boundType, lowBound, highBound }, theme);
  expect(Object.keys(colors).map(colorOf)).toEqual(Object.values(colors));
});

/*
 * Checks the pure position functions of a story without timers: elapsed time is passed in as a
 * number.
 */
import {
  advance,
  getPositionAfterTap,
  getProgress,
  hasEnded,
  pause,
  type StoryPosition,
} from './storyTiming';

/**
 * The 0 makes the second slide use the default of 7000 ms, so 3500 ms are half of it.
 */
const durations = [1000, 0, 2000];
const at = (index: number, share: number, isBarFull?: boolean): StoryPosition => ({
  index,
  share,
  isBarFull,
});

test.each([
  ['advances by the duration of its slide', at(0, 0.25), 500, at(0, 0.75)],
  ['shows a slide without a duration for seven seconds', at(1, 0), 3500, at(1, 0.5)],
  ['starts the next slide from its beginning', at(0, 0.9), 5000, at(1, 0)],
  ['ends on the last slide', at(2, 0.95), 200, at(2, 1)],
])('a story %s', (_, position, elapsed, expected) => {
  expect(advance(position, elapsed, durations)).toEqual(expected);
});

// The first slide lasts 1000 ms, so the latest share for a pause is 1 - 100 / 1000 = 0.9.
test.each([
  ['keeps the progress', at(0, 0.5), at(0, 0.5)],
  ['leaves at least 100 ms', at(0, 0.97), at(0, 0.9)],
  ['does not restart a finished story', at(2, 1), at(2, 1)],
])('a pause %s', (_, position, expected) => {
  expect(pause(position, durations)).toEqual(expected);
});

// The shares 0.19 and 0.21 lie on both sides of the threshold of 0.2. In the last case the share
// is 0, but the full bar counts as 1, so the slide restarts.
test.each([
  ['right shows the next slide', at(0, 0.1), true, at(1, 0)],
  ['left shows the previous slide at the beginning of a slide', at(1, 0.19), false, at(0, 0)],
  ['left restarts the slide later', at(1, 0.21), false, at(1, 0)],
  ['left stays on the first slide', at(0, 0.1), false, at(0, 0)],
  ['left restarts the last slide with a full bar', at(2, 0, true), false, at(2, 0)],
])('a tap on the %s', (_, position, isForward, expected) => {
  expect(getPositionAfterTap(position, isForward, 3)).toEqual(expected);
});

test('a tap on the right of the last slide fills its bar and restarts its duration', () => {
  // The tap sets the share from 0.8 back to 0. After 1999 of 2000 ms the bar shows 2 + 1 = 3,
  // although the slide is not over.
  const almost = advance(getPositionAfterTap(at(2, 0.8), true, 3), 1999, durations);
  expect([getProgress(almost), hasEnded(almost)]).toEqual([3, false]);
  expect(hasEnded(advance(almost, 2, durations))).toBe(true);
});

/*
 * Moves a fake clock to check when a PIN unlock ends.
 */
import { checkIsPinAuthValid, setPinExpiration } from './pinUnlock';

const SECOND = 1000;
const HOUR = 3600 * SECOND;
const unlockedAt = Date.parse('2026-03-01T12:00:00Z');

beforeAll(() => void jest.useFakeTimers());
afterAll(() => void jest.useRealTimers());

// Five seconds back leaves 6 h 5 s, within the one-minute tolerance; an hour back leaves 7 h,
// which is too long to be genuine.
it.each([
  ['before its end', 5 * HOUR, true],
  ['after its end', 6 * HOUR, false],
  ['after a clock correction of seconds', -5 * SECOND, true],
  ['after the clock was set back by an hour', -HOUR, false],
  ['after the clock was reset to 1970', -unlockedAt, false],
])('checking a PIN unlock %s keeps it or ends it for good', (_, passed, isValid) => {
  jest.setSystemTime(unlockedAt);
  setPinExpiration();
  jest.setSystemTime(unlockedAt + passed);
  expect(checkIsPinAuthValid()).toBe(isValid);
  // One hour in would be valid again, but the failed check has deleted the unlock.
  jest.setSystemTime(unlockedAt + HOUR);
  expect(checkIsPinAuthValid()).toBe(isValid);
});

// The stored end is 21,600,000 ms, long past once the clock shows 2026.
it('a PIN unlock from while the clock showed 1970 expires when the clock is corrected', () => {
  jest.setSystemTime(0);
  setPinExpiration();
  expect(checkIsPinAuthValid()).toBe(true);
  jest.setSystemTime(unlockedAt);
  expect(checkIsPinAuthValid()).toBe(false);
});

import { checkIsPinAuthValid, setPinExpiration } from './pinUnlock';

const SECOND = 1000;
const HOUR = 3600 * SECOND;
const unlockedAt = Date.parse('2026-03-01T12:00:00Z');

beforeAll(() => void jest.useFakeTimers());
afterAll(() => void jest.useRealTimers());

it.each([
  ['a while later', 5 * HOUR, true],
  ['after its end', 6 * HOUR, false],
  ['with the clock set right by seconds', -5 * SECOND, true],
  ['with the clock set back to before it', -HOUR, false],
  ['when the phone has lost its time', -unlockedAt, false],
])('%s an unlock is judged by its length, and never again once it has ended', (_, passed, isValid) => {
  jest.setSystemTime(unlockedAt);
  setPinExpiration();
  jest.setSystemTime(unlockedAt + passed);
  expect(checkIsPinAuthValid()).toBe(isValid);
  jest.setSystemTime(unlockedAt + HOUR);
  expect(checkIsPinAuthValid()).toBe(isValid);
});

it('an unlock from a phone without its time ends when the time is back', () => {
  jest.setSystemTime(0);
  setPinExpiration();
  expect(checkIsPinAuthValid()).toBe(true);
  jest.setSystemTime(unlockedAt);
  expect(checkIsPinAuthValid()).toBe(false);
});

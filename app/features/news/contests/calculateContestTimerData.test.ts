/*
 * Checks the countdown texts and refresh intervals in English and Russian for a contest at a fixed
 * moment. Each case changes a few fields of one running contest, which began a day ago and ends in
 * nine days.
 */
import { localizedStrings } from '@/services/locale/localizedStrings';

import { calculateContestTimerData, type TimedContest } from './calculateContestTimerData';

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

const now = new Date(2025, 5, 10, 12);
const fromNow = (time: number) => new Date(now.getTime() + time).toISOString();
const running: TimedContest = { status: 'opened', dateStart: fromNow(-DAY), dateEnd: fromNow(9 * DAY) };

/**
 * The language is global state, so it is set on every call; otherwise a Russian case would leak
 * into the next one.
 */
function calculate(changes: Partial<TimedContest>, language = 'en') {
  localizedStrings.setLanguage(language);
  return calculateContestTimerData({ ...running, ...changes }, now);
}

// Stops the system clock at `now`, so code that reads the time itself agrees with the argument.
beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

// Values are rounded down, and the pairs sit on both sides of a limit: exactly 3 hours are shown
// in hours, but a second less gives 179 minutes. At 120 seconds the unit changes to seconds.
it.each([
  [48 * HOUR, '2 days', '2 дня', 0],
  [DAY, '1 day', '1 день', 0],
  [DAY - MINUTE, '23 h', '23 ч', 0],
  [3 * HOUR, '3 h', '3 ч', 0],
  [3 * HOUR - SECOND, '179 minutes', '179 минут', 15 * MINUTE],
  [31 * MINUTE, '31 minutes', '31 минута', 15 * MINUTE],
  [31 * MINUTE - SECOND, '30 minutes', '30 минут', MINUTE],
  [121 * SECOND, '2 minutes', '2 минуты', MINUTE],
  [120 * SECOND, '120 seconds', '120 секунд', SECOND],
  [999, '0 second', '0 секунд', SECOND],
])('%d ms before the end: "%s"', (left, english, russian, interval) => {
  const dateEnd = fromNow(left);
  expect(calculate({ dateEnd })).toEqual({
    remainingTitle: 'Left',
    referenceDate: dateEnd,
    tagText: english,
    refreshIntervalInMilliseconds: interval,
  });
  expect(calculate({ dateEnd }, 'ru').tagText).toBe(russian);
});

// The end is also in the future here, but the start takes precedence.
it('shows the time until the start of a future contest', () => {
  const dateStart = fromNow(5 * DAY);
  expect(calculate({ dateStart })).toMatchObject({
    remainingTitle: 'Left before the start',
    referenceDate: dateStart,
    tagText: '5 days',
  });
});

// A closed status wins over a future start, and a winner over an open status. An empty list of
// winners does not count as having one.
it.each<[string, Partial<TimedContest>, string]>([
  ['closed before its start', { status: 'closed', dateStart: fromNow(DAY) }, 'Contest finished'],
  ['open with a winner', { winners: [{ id: 'winner', userId: 'user' }] }, 'Contest finished'],
  ['exactly at its end', { dateEnd: fromNow(0), winners: [] }, 'The winners are being selected'],
  ['without dates', { dateStart: undefined, dateEnd: undefined }, 'The winners are being selected'],
])('shows no time for a contest %s', (_, changes, tagText) => {
  expect(calculate(changes)).toEqual({ remainingTitle: '', refreshIntervalInMilliseconds: 0, tagText });
});

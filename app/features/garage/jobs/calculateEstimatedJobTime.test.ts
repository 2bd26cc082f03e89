import { localizedStrings } from '@/services/locale/localizedStrings';

import { calculateEstimatedJobTime } from './calculateEstimatedJobTime';

const start = '2026-01-01T10:00:00Z';
const after = (seconds: number) => Date.parse(start) + seconds * 1000;

test.each([
  [0, 0, 5, 0, ''],
  [4, 10, 5, 10, '~\u00A01 минута'],
  [3, 15, 10, 30, '~\u00A02 минуты'],
  [3, 15, 10, 120, '~\u00A02 минуты'],
])('%i of %i items, %i s per item, %i s after the start', (done, all, secondsPerItem, elapsed, text) => {
  expect(calculateEstimatedJobTime(start, done, all, secondsPerItem, after(elapsed))).toBe(text);
});

test('an overdue job has no estimated time', () => {
  expect(localizedStrings.jobs.timesUp).toContain(calculateEstimatedJobTime(start, 3, 15, 10, after(121)));
});

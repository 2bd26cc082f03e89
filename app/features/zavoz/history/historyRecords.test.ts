/*
 * Checks how history records are split into day sections and how missing, malformed or future
 * times are turned into text. Dates are built in local time, as the formatting is, so results do
 * not depend on the machine's time zone.
 */
import { enUS } from 'date-fns/locale/en-US';

import { convertHistoryDataToSectionList, type HistoryRecord } from './historyRecords';
import { describeDuration, describeMoment, formatClockTime } from './times';

/**
 * Months count from zero, so 2 is March.
 */
const march = (day: number) => new Date(2024, 2, day, 10, 15);

it('groups consecutive records of a day, whatever their date field is, and separates undated ones', () => {
  const records = [
    { recordId: {}, code: 'A', date: march(6).getTime() },
    { id: '1', code: 'B', isAck: true, alarm: false, createdAt: march(6).toISOString() },
    { recordId: {}, startDate: String(march(5).getTime()) },
    { recordId: {}, code: 'C', date: march(6).toISOString() },
    { recordId: {}, code: 'D', date: 'soon' },
    { recordId: {}, startDate: null },
  ] satisfies HistoryRecord[];

  // Only the day number of each title is compared. The 6th appears twice because a record of the
  // 5th stands between its records; both undated records share the empty title.
  expect(
    convertHistoryDataToSectionList(records).map(({ title, data }) => [title.slice(0, 2), data.length]),
  ).toEqual([
    ['06', 2],
    ['05', 1],
    ['06', 1],
    ['', 2],
  ]);
});

it.each([null, undefined, '', 'soon', NaN])('%j is not a valid time', (time) => {
  expect(formatClockTime(time)).toBe('-');
  expect(describeDuration(march(5).getTime(), time, enUS)).toBeUndefined();
});

// The event is a day ahead of `now`, so its age is cut to zero.
it('does not show a time in the future for an event', () => {
  expect(describeMoment(march(6), march(5), enUS)).toMatch(/\(less than a minute ago\)$/);
});

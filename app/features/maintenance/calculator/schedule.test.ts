/*
 * Checks the first possible visit date and the visit times offered, with "now" passed in so that
 * the results don't depend on the clock.
 */
import { format } from 'date-fns/format';

import { getInitialScheduleDate, getTimeRecordsOptions } from './schedule';

const at = (time: string, day = 10) => new Date(`2026-03-${day}T${time}:00`);
/**
 * Full hours up to and including 19:00: `hours(13)` has 20 - 13 = 7 entries.
 */
const hours = (first: number) => Array.from({ length: 20 - first }, (_, index) => `${first + index}:00`);

test.each([
  ['18:59', at('18:59')],
  ['19:00', at('00:00', 11)],
  ['23:30', at('00:00', 11)],
])('at %s the first possible date is %s', (time, expected) => {
  expect(getInitialScheduleDate(at(time))).toEqual(expected);
});

test.each<[string, number, unknown[] | undefined, string[]]>([
  ['12:00', 11, undefined, hours(8)],
  ['06:30', 10, undefined, hours(8)],
  ['12:00', 10, undefined, hours(13)],
  ['18:30', 10, undefined, ['19:00']],
  ['10:00', 11, ['14:30:00', '09:00:00'], ['14:30', '9:00']],
  ['10:00', 10, ['09:00:00', '10:00:00', '14:30:00'], ['10:00', '14:30']],
  ['10:00', 11, ['noon', 7, '25:00:00', '11:15:00'], ['11:15']],
  ['10:00', 11, [], []],
])(
  'lists the times at %s on the 10th, for a visit on the %sth, if the dealer sends %j',
  (time, day, records, expected) => {
    // The visit day is given as 15:45 to show that only its date counts. A record equal to "now"
    // stays, while earlier and unreadable ones disappear.
    const options = getTimeRecordsOptions(at('15:45', day).getTime(), records, at(time));
    expect(options.map(({ value }) => format(value, 'd H:mm'))).toEqual(
      expected.map((text) => `${day} ${text}`),
    );
  },
);

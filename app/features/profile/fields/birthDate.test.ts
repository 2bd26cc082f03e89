/*
 * Checks that a birth date survives writing and reading as the same calendar day, near both ends
 * of the day.
 */
import { format } from 'date-fns/format';

import { readBirthDate, writeBirthDate } from './birthDate';

const showDay = (text: string) => format(new Date(readBirthDate(text)), 'dd.MM.yyyy');

test.each([
  [0, 5],
  [23, 55],
])('a day picked at %i:%i stays that day, also when the backend keeps only the date', (hours, minutes) => {
  // Month 4 is May, as months count from 0. The time is local, so east of UTC 00:05 still falls on
  // the 16th in UTC.
  const sent = writeBirthDate(new Date(1990, 4, 17, hours, minutes));
  expect(new Date(sent).getUTCDate()).toBe(17);
  expect([showDay(sent), showDay(sent.slice(0, 10))]).toEqual(['17.05.1990', '17.05.1990']);
});

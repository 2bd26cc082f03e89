import { format } from 'date-fns/format';
import { subYears } from 'date-fns/subYears';

import { readDate } from '@/services/utils/dates';

const MIN_AGE = 14;

export const MAX_BIRTHDATE = subYears(new Date(), MIN_AGE);

/** Midnight in UTC: the day stays the same even if the backend stores only the date. */
export const writeBirthDate = (day: Date) => `${format(day, 'yyyy-MM-dd')}T00:00:00.000Z`;

/** Midnight in UTC is read as a day without a time zone; other times are converted to the local time zone. */
export function readBirthDate(text: string): Date | string {
  const day = /^(\d{4}-\d\d-\d\d)(T00:00:00(\.0+)?Z)?$/.exec(text)?.[1];
  return readDate(day) ?? text;
}

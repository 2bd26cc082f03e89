import { addDays } from 'date-fns/addDays';
import { addHours } from 'date-fns/addHours';
import { format } from 'date-fns/format';
import { isSameDay } from 'date-fns/isSameDay';
import { parse } from 'date-fns/parse';
import { startOfDay } from 'date-fns/startOfDay';

/** First and last hour for visits, if the dealer sends no times. */
export const minScheduleTime = 8;
export const maxScheduleTime = 19;

export interface CalculatorTOTimeOption {
  label: string;
  /** Milliseconds since 1970. */
  value: number;
}

export const getInitialScheduleDate = (now = new Date()): Date =>
  now.getHours() >= maxScheduleTime ? startOfDay(addDays(now, 1)) : now;

function listFullHours(day: number, now: Date): Date[] {
  const hasBegun = isSameDay(day, now) && now.getHours() < maxScheduleTime;
  const first = hasBegun ? Math.max(now.getHours() + 1, minScheduleTime) : minScheduleTime;
  return Array.from({ length: maxScheduleTime - first + 1 }, (_, index) =>
    addHours(startOfDay(day), first + index),
  );
}

/** The times that the dealer sends for the day of `day`, which can be none. Without a list, every full hour. */
export function getTimeRecordsOptions(
  day: number,
  timeRecords: readonly unknown[] | null | undefined,
  now = new Date(),
): CalculatorTOTimeOption[] {
  const moments = timeRecords
    ? // Also removes invalid dates: comparing them returns false.
      timeRecords.map((text) => parse(String(text), 'HH:mm:ss', day)).filter((moment) => moment >= now)
    : listFullHours(day, now);
  return moments.map((moment) => ({ label: format(moment, 'p'), value: moment.getTime() }));
}

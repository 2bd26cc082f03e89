import { format } from 'date-fns/format';
import { isSameDay } from 'date-fns/isSameDay';
import { parse } from 'date-fns/parse';
import { roundToNearestMinutes } from 'date-fns/roundToNearestMinutes';
import { set } from 'date-fns/set';

import type { DateTimeDialogProps } from './dateTimeDialogTypes';

type Mode = DateTimeDialogProps['mode'];
type MinuteInterval = DateTimeDialogProps['minuteInterval'];

/** The value formats of the browser's inputs, independent of how they display them. */
const fieldFormats: Record<Mode, string> = { date: 'yyyy-MM-dd', time: 'HH:mm' };

const alignTo = (date: Date, minutes: MinuteInterval, roundingMethod: 'floor' | 'ceil') =>
  roundToNearestMinutes(date, { nearestTo: minutes, roundingMethod });

/** Converts a date to the value and limits of the browser's date or time input. */
export function toNativeField({
  mode,
  date,
  minimumDate,
  maximumDate,
  minuteInterval = 1,
}: Pick<DateTimeDialogProps, 'mode' | 'date' | 'minimumDate' | 'maximumDate' | 'minuteInterval'>) {
  const write = (moment: Date | undefined) => moment && format(moment, fieldFormats[mode]);
  // An initial value outside the limits could not be confirmed, so it is moved inside.
  const writeField = (moment: Date, min?: Date, max?: Date) => ({
    value: write(min && moment < min ? min : max && moment > max ? max : moment),
    min: write(min),
    max: write(max),
  });
  if (mode === 'date') return writeField(date, minimumDate, maximumDate);

  // The browser counts the steps from `min`. A limit on another day does not limit the time on this day.
  const min =
    minimumDate && isSameDay(minimumDate, date) ? alignTo(minimumDate, minuteInterval, 'ceil') : undefined;
  const max =
    maximumDate && isSameDay(maximumDate, date) ? alignTo(maximumDate, minuteInterval, 'floor') : undefined;
  return { ...writeField(alignTo(date, minuteInterval, 'floor'), min, max), step: minuteInterval * 60 };
}

/** Combines the chosen day or time with the other part of `date`. */
export function fromNativeField(value: string, mode: Mode, date: Date): Date {
  const chosen = parse(value, fieldFormats[mode], date);
  if (mode === 'time') return chosen;
  return set(date, { year: chosen.getFullYear(), month: chosen.getMonth(), date: chosen.getDate() });
}

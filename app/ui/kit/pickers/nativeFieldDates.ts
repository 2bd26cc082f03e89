import { format } from 'date-fns/format';
import { isSameDay } from 'date-fns/isSameDay';
import { parse } from 'date-fns/parse';
import { roundToNearestMinutes } from 'date-fns/roundToNearestMinutes';
import { set } from 'date-fns/set';

import type { DateTimeDialogProps } from './dateTimeDialogTypes';

type Mode = DateTimeDialogProps['mode'];
type MinuteInterval = DateTimeDialogProps['minuteInterval'];

/** How the browser's own fields write their values, whatever they show. */
const fieldFormats: Record<Mode, string> = { date: 'yyyy-MM-dd', time: 'HH:mm' };

const alignTo = (date: Date, minutes: MinuteInterval, roundingMethod: 'floor' | 'ceil') =>
  roundToNearestMinutes(date, { nearestTo: minutes, roundingMethod });

/** The value and limits of a browser's date or time field for the given moment. */
export function toNativeField({
  mode,
  date,
  minimumDate,
  maximumDate,
  minuteInterval = 1,
}: Pick<DateTimeDialogProps, 'mode' | 'date' | 'minimumDate' | 'maximumDate' | 'minuteInterval'>) {
  const write = (moment: Date | undefined) => moment && format(moment, fieldFormats[mode]);
  if (mode === 'date') return { value: write(date), min: write(minimumDate), max: write(maximumDate) };

  // Steps are counted from the minimum, and a limit on another day limits no time of this one.
  const min =
    minimumDate && isSameDay(minimumDate, date) ? alignTo(minimumDate, minuteInterval, 'ceil') : undefined;
  const value = alignTo(date, minuteInterval, 'floor');
  return {
    value: write(min && min > value ? min : value),
    min: write(min),
    max: write(maximumDate && isSameDay(maximumDate, date) ? maximumDate : undefined),
    step: minuteInterval * 60,
  };
}

/** The moment that the user has chosen: the other part of `date` stays. */
export function fromNativeField(value: string, mode: Mode, date: Date): Date {
  const chosen = parse(value, fieldFormats[mode], date);
  if (mode === 'time') return chosen;
  return set(date, { year: chosen.getFullYear(), month: chosen.getMonth(), date: chosen.getDate() });
}

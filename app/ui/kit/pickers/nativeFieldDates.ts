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
  // A field that starts beyond its limits could not be confirmed.
  const writeField = (moment: Date, min?: Date, max?: Date) => ({
    value: write(min && moment < min ? min : max && moment > max ? max : moment),
    min: write(min),
    max: write(max),
  });
  if (mode === 'date') return writeField(date, minimumDate, maximumDate);

  // Steps are counted from the minimum, and a limit on another day limits no time of this one.
  const min =
    minimumDate && isSameDay(minimumDate, date) ? alignTo(minimumDate, minuteInterval, 'ceil') : undefined;
  const max =
    maximumDate && isSameDay(maximumDate, date) ? alignTo(maximumDate, minuteInterval, 'floor') : undefined;
  return { ...writeField(alignTo(date, minuteInterval, 'floor'), min, max), step: minuteInterval * 60 };
}

/** The moment that the user has chosen: the other part of `date` stays. */
export function fromNativeField(value: string, mode: Mode, date: Date): Date {
  const chosen = parse(value, fieldFormats[mode], date);
  if (mode === 'time') return chosen;
  return set(date, { year: chosen.getFullYear(), month: chosen.getMonth(), date: chosen.getDate() });
}

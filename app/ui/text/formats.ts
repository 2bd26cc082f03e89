/*
 * Turns dates, temperatures and words into texts for the screen. Month names follow the default
 * locale of date-fns, which is set elsewhere.
 */
import { format } from 'date-fns/format';
import { isSameMonth } from 'date-fns/isSameMonth';
import { isSameYear } from 'date-fns/isSameYear';

import { readTime } from '@/services/utils/dates';
import { capitalizeFirstLetter } from '@/services/utils/texts';

export const rubleSign = '₽';

export const capitalize = (text: string): string => capitalizeFirstLetter(text);

/** Rounds to one decimal. */
export const formatTemperature = (degrees: number): number => Math.round(degrees * 10) / 10;

type DateLike = Date | number | string | null | undefined;

/** The months of a period: "март 2024", "март - май 2024", or "2024" for January to December. */
export function getDatePeriod(start: DateLike, end: DateLike): string {
  const [from, to] = [readTime(start), readTime(end)];
  if (!from || !to) return '';

  // "LLLL" is the standalone month name: "март", not "марта".
  if (isSameMonth(from, to)) return format(from, 'LLLL yyyy');
  if (!isSameYear(from, to)) return `${format(from, 'LLLL yyyy')} - ${format(to, 'LLLL yyyy')}`;
  // The years are equal by now. Days are not compared, so 20 January to 5 December also gives just
  // the year.
  if (from.getMonth() === 0 && to.getMonth() === 11) return format(from, 'yyyy');
  return `${format(from, 'LLLL')} - ${format(to, 'LLLL yyyy')}`;
}

import { format } from 'date-fns/format';
import { formatDistance } from 'date-fns/formatDistance';
import { formatDistanceStrict } from 'date-fns/formatDistanceStrict';
import type { Locale } from 'date-fns/locale';

import { readTime } from '@/services/utils/dates';

/** ISO text or a timestamp in milliseconds. The service sometimes omits it. */
export type ServiceTime = string | number | null | undefined;

/** Month and day names are in the default language of date-fns, whatever language the user has chosen. */
export function formatTime(time: ServiceTime, pattern: string): string | undefined {
  const date = readTime(time);
  return date && format(date, pattern);
}

export const formatClockTime = (time: ServiceTime): string => formatTime(time, 'HH:mm') ?? '-';

/** "5 марта 2024 г., 10:15:00 (5 minutes ago)" */
export function describeMoment(date: Date, now: Date, locale: Locale): string {
  // The unit's clock may be ahead of the phone's: do not show "in 2 minutes" for a past event.
  const age = formatDistance(date, Math.max(now.getTime(), date.getTime()), { addSuffix: true, locale });
  return `${format(date, 'PPPpp')} (${age})`;
}

/** Rounded to one unit: "25 minutes", "2 hours". */
export function describeDuration(start: ServiceTime, end: ServiceTime, locale: Locale): string | undefined {
  const [from, to] = [readTime(start), readTime(end)];
  return from && to && formatDistanceStrict(from, to, { locale });
}

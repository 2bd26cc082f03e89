import { format } from 'date-fns/format';
import { formatDistance } from 'date-fns/formatDistance';
import { formatDistanceStrict } from 'date-fns/formatDistanceStrict';
import type { Locale } from 'date-fns/locale';

import { readTime } from '@/services/utils/dates';

/** The service tells times as ISO texts or as milliseconds, and now and then not at all. */
export type ServiceTime = string | number | null | undefined;

/** Words are those of the date library's default language, whatever the user's. */
export function formatTime(time: ServiceTime, pattern: string): string | undefined {
  const date = readTime(time);
  return date && format(date, pattern);
}

export const formatClockTime = (time: ServiceTime): string => formatTime(time, 'HH:mm') ?? '-';

/** "5 марта 2024 г., 10:15:00 (5 minutes ago)" */
export function describeMoment(date: Date, now: Date, locale: Locale): string {
  // A unit's clock may be ahead of the phone's, yet what it reports has happened.
  const age = formatDistance(date, Math.max(now.getTime(), date.getTime()), { addSuffix: true, locale });
  return `${format(date, 'PPPpp')} (${age})`;
}

/** In one unit: "25 minutes", "2 hours". */
export function describeDuration(start: ServiceTime, end: ServiceTime, locale: Locale): string | undefined {
  const [from, to] = [readTime(start), readTime(end)];
  return from && to && formatDistanceStrict(from, to, { locale });
}

import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import type { Locale } from 'date-fns/locale';
import { parseISO } from 'date-fns/parseISO';

const toSoundDate = (value: unknown): Date | undefined =>
  value instanceof Date && isValid(value) ? value : undefined;

/**
 * Parses an ISO text of the backend. A date without a time becomes midnight in local time. Returns undefined
 * for malformed values, also for numbers: where an ISO text is expected, they are not timestamps.
 */
export const readDate = (date: unknown): Date | undefined =>
  toSoundDate(typeof date === 'string' ? parseISO(date) : date);

/** For services that also send milliseconds since 1970, as a number or as text. */
export function readTime(time: unknown): Date | undefined {
  const isCount = typeof time === 'number' || (typeof time === 'string' && /^\d+$/.test(time));
  return isCount ? toSoundDate(new Date(Number(time))) : readDate(time);
}

/** Returns "" for an invalid date. Without `locale` the result is in Russian, the default that `app/index.ts` sets. */
export function formatDate(date: unknown, pattern: string, locale?: Locale): string {
  const sound = readDate(date);
  return sound ? format(sound, pattern, { locale }) : '';
}

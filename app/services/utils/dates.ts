import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import type { Locale } from 'date-fns/locale';
import { parseISO } from 'date-fns/parseISO';

const toSoundDate = (value: unknown): Date | undefined =>
  value instanceof Date && isValid(value) ? value : undefined;

/**
 * The moment that an ISO text of the backend names; a day without a time begins at local midnight. Nothing for
 * whatever else has come: a number here is a mistake of the sender, not a time since 1970.
 */
export const readDate = (date: unknown): Date | undefined =>
  toSoundDate(typeof date === 'string' ? parseISO(date) : date);

/** For the services that tell times as milliseconds, too, in digits or as a number. */
export function readTime(time: unknown): Date | undefined {
  const isCount = typeof time === 'number' || (typeof time === 'string' && /^\d+$/.test(time));
  return isCount ? toSoundDate(new Date(Number(time))) : readDate(time);
}

/** "" for what is no date. Without a locale in the date library's default language, whatever the user's. */
export function formatDate(date: unknown, pattern: string, locale?: Locale): string {
  const sound = readDate(date);
  return sound ? format(sound, pattern, { locale }) : '';
}

/*
 * Supplies two formatters for contest dates, one for a single date and one for a period built on
 * it, both bound to the current locale.
 */
import type { ContestResponse } from '@/api/users/contestRecords';
import { useLocale } from '@/services/locale/useLocale';
import { formatDate as formatValidDate } from '@/services/utils/dates';

/** Formats the dates of a contest in the user's language. Omits invalid dates. */
export function useContestDates() {
  const { dateLocale: locale, translations } = useLocale();
  const { from, by } = translations.contests.date;

  const formatDate = (isoDate: string | null | undefined, pattern: string) =>
    formatValidDate(isoDate, pattern, locale);

  /** "From 5 June to 30 June" */
  const formatPeriod = (
    { dateStart, dateEnd }: Pick<ContestResponse, 'dateStart' | 'dateEnd'>,
    pattern: string,
  ) => {
    const [start, end] = [formatDate(dateStart, pattern), formatDate(dateEnd, pattern)];
    // A missing date drops out together with its preposition: without an end, only "From 5 June"
    // remains, and without both the text is empty.
    return [start && `${from} ${start}`, end && `${by.toLowerCase()} ${end}`].filter(Boolean).join(' ');
  };

  return { formatDate, formatPeriod };
}

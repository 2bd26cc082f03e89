import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';

import type { ContestResponse } from '@/api/users/contestRecords';
import { useLocale } from '@/services/locale/useLocale';

/** The dates of a contest in the user's language. What is no sound date is left out. */
export function useContestDates() {
  const { dateLocale: locale, translations } = useLocale();
  const { from, by } = translations.contests.date;

  const formatDate = (isoDate: string | null | undefined, pattern: string) => {
    const date = new Date(isoDate ?? NaN);
    return isValid(date) ? format(date, pattern, { locale }) : '';
  };

  /** "From 5 June to 30 June" */
  const formatPeriod = (
    { dateStart, dateEnd }: Pick<ContestResponse, 'dateStart' | 'dateEnd'>,
    pattern: string,
  ) => {
    const [start, end] = [formatDate(dateStart, pattern), formatDate(dateEnd, pattern)];
    return [start && `${from} ${start}`, end && `${by.toLowerCase()} ${end}`].filter(Boolean).join(' ');
  };

  return { formatDate, formatPeriod };
}

import { noBreakSpace } from '@/services/constants/characters';
import { useLocale } from '@/services/locale/useLocale';
import { formatDate } from '@/services/utils/dates';

/** Formats a date in the user's language, in the long format by default. Returns "" for an invalid date. */
export function useFormatDay() {
  const { dateLocale } = useLocale();
  return (day: Date | string | null | undefined, pattern: 'P' | 'PPP' = 'PPP'): string =>
    // Keeps the Russian "г." on the same line as the year.
    formatDate(day, pattern, dateLocale).replace(' г.', `${noBreakSpace}г.`);
}

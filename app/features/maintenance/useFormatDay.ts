import { noBreakSpace } from '@/services/constants/characters';
import { useLocale } from '@/services/locale/useLocale';
import { formatDate } from '@/services/utils/dates';

/** Writes a day in the user's language, at length by default. A text of the backend that names none gives "". */
export function useFormatDay() {
  const { dateLocale } = useLocale();
  return (day: Date | string | null | undefined, pattern: 'P' | 'PPP' = 'PPP'): string =>
    // The Russian "г." stays on the line of its year.
    formatDate(day, pattern, dateLocale).replace(' г.', `${noBreakSpace}г.`);
}

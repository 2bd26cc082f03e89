import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';

import { noBreakSpace } from '@/services/constants/characters';
import { useLocale } from '@/services/locale/useLocale';

/** Writes a day in the user's language, at length by default. A text of the backend that names none gives "". */
export function useFormatDay() {
  const { dateLocale } = useLocale();
  return (day: Date | string | null | undefined, pattern: 'P' | 'PPP' = 'PPP'): string => {
    const date = day instanceof Date ? day : parseISO(day ?? '');
    // The Russian "г." stays on the line of its year.
    return isValid(date)
      ? format(date, pattern, { locale: dateLocale }).replace(' г.', `${noBreakSpace}г.`)
      : '';
  };
}

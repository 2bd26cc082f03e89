import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { ru } from 'date-fns/locale/ru';
import { parseISO } from 'date-fns/parseISO';

/** For the dates that are Russian in every language. A text that names no date gives "". */
export function formatRussianDate(text: string | null | undefined, pattern: string): string {
  const date = parseISO(text ?? '');
  return isValid(date) ? format(date, pattern, { locale: ru }) : '';
}

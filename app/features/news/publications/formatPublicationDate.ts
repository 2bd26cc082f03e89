import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';

/** "5 марта 2024 г.", in the date library's default language whatever the user's; nothing without a sound date. */
export function formatPublicationDate(isoDate: string | null | undefined): string | undefined {
  const date = isoDate ? parseISO(isoDate) : undefined;
  return date && isValid(date) ? format(date, 'PPP') : undefined;
}

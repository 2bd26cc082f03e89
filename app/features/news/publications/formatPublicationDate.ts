import { formatDate } from '@/services/utils/dates';

/** "5 марта 2024 г.": in date-fns' default locale, not in the user's language. Undefined for an invalid date. */
export const formatPublicationDate = (isoDate: string | null | undefined): string | undefined =>
  formatDate(isoDate, 'PPP') || undefined;

import { formatDate } from '@/services/utils/dates';

/** "5 марта 2024 г.", in the date library's default language whatever the user's; nothing without a sound date. */
export const formatPublicationDate = (isoDate: string | null | undefined): string | undefined =>
  formatDate(isoDate, 'PPP') || undefined;

import { ru } from 'date-fns/locale/ru';

import { formatDate } from '@/services/utils/dates';

/** For dates shown in Russian in both languages. Returns "" for an invalid date. */
export const formatRussianDate = (text: string | null | undefined, pattern: string): string =>
  formatDate(text, pattern, ru);

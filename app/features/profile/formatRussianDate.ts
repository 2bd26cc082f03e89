import { ru } from 'date-fns/locale/ru';

import { formatDate } from '@/services/utils/dates';

/** For the dates that are Russian in every language. A text that names no date gives "". */
export const formatRussianDate = (text: string | null | undefined, pattern: string): string =>
  formatDate(text, pattern, ru);

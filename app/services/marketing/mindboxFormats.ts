import { format } from 'date-fns/format';

/** In local time. A number is in milliseconds since 1970. */
export const formatMindboxDateTime = (date: Date | number): string => format(date, 'dd.MM.yyyy HH:mm:ss.SSS');

export const formatMindboxPhone = (phone?: string | null): string | undefined => phone?.replace(/\D/g, '');

export const formatMindboxPrice = (price?: number | null): number | undefined =>
  typeof price === 'number' ? Math.ceil(price) : undefined;

export const formatMindboxYear = (year?: number | string | null): string | undefined =>
  Number(year) ? `${year}-01-01` : undefined;

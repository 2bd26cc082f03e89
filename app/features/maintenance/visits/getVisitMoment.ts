import type { LSServiceRecord } from '@/api/garage/serviceRecords';

/** The date that the dealer has confirmed, otherwise the one that the user has requested. */
export const getVisitMoment = ({ AgreedDate, WishDate, WishTime }: LSServiceRecord): string =>
  AgreedDate || [WishDate, WishTime].filter(Boolean).join(' ');

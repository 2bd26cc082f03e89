import type { LSServiceRecord } from '@/api/garage/serviceRecords';

/** As the dealer has agreed to it, else as the user has wished for it. */
export const getVisitMoment = ({ AgreedDate, WishDate, WishTime }: LSServiceRecord): string =>
  AgreedDate || [WishDate, WishTime].filter(Boolean).join(' ');

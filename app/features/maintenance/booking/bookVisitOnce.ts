import type { QueryClient } from '@tanstack/react-query';

import type { LSCommandReply } from '@/api/garage/clientRecords';
import type { LSServiceRecord } from '@/api/garage/serviceRecords';
import { fetchServiceRecords } from '@/features/cars/dealerSystem/serviceVisitQueries';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { makeListed } from '@/services/query/makeListed';

export interface BookedVisit {
  reply: LSCommandReply | null;
  /** Known only where the answer was lost. */
  record?: LSServiceRecord;
}

interface VisitBooking {
  carId: number;
  prepare?: () => Promise<unknown>;
  book: () => Promise<LSCommandReply | null>;
}

/**
 * Books a visit of one of the user's cars. After a lost answer, one that is new in the list is taken for it: the dealer
 * may have moved it, so no field tells.
 */
export const bookVisitOnce = (client: QueryClient, { carId, prepare, book }: VisitBooking) =>
  makeListed<LSServiceRecord, BookedVisit, null>({
    name: `visit_${carId}`,
    asked: null,
    list: async () => (await fetchServiceRecords(client)).filter(({ CarId }) => CarId === carId),
    getId: ({ EventId }) => EventId,
    adopt: (record) => ({ record, reply: { UserInfo: localizedStrings.alerts.requestSent } }),
    prepare,
    make: async () => ({ reply: await book() }),
    isMade: ({ reply }) => !reply?.ErrorInfo,
  });

import type { QueryClient } from '@tanstack/react-query';

import type { LSCommandReply } from '@/api/garage/clientRecords';
import type { LSServiceRecord } from '@/api/garage/serviceRecords';
import { fetchServiceRecords } from '@/features/cars/dealerSystem/serviceVisitQueries';
import { userLeftListeners } from '@/services/auth/sessionListeners';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { ListedMaker } from '@/services/query/ListedMaker';

/** By car. Kept here, as the user may leave the form. */
const makers = new Map<number, ListedMaker<LSServiceRecord>>();
userLeftListeners.add(() => makers.clear());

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

/** Books a visit of one of the user's cars. After a lost answer, one that is new in the list is taken for it. */
export function bookVisitOnce(client: QueryClient, { carId, prepare, book }: VisitBooking) {
  const maker = makers.get(carId) ?? new ListedMaker(({ EventId }) => EventId);
  makers.set(carId, maker);
  return maker.makeOnce<BookedVisit>({
    list: async () => (await fetchServiceRecords(client)).filter(({ CarId }) => CarId === carId),
    adopt: (record) => ({ record, reply: { UserInfo: localizedStrings.alerts.requestSent } }),
    prepare,
    make: async () => ({ reply: await book() }),
  });
}

import type { QueryClient } from '@tanstack/react-query';

import type { LSCommandReply } from '@/api/garage/clientRecords';
import type { LSServiceRecord } from '@/api/garage/serviceRecords';
import { fetchServiceRecords } from '@/features/cars/dealerSystem/serviceVisitQueries';
import { userLeftListeners } from '@/services/auth/sessionListeners';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { isClearRefusal, makeOnce } from '@/services/query/makeOnce';

/** By car, the visits from before a request without an answer. Kept here, as the user may leave the form. */
const visitsBefore = new Map<number, ReadonlySet<number>>();
userLeftListeners.add(() => visitsBefore.clear());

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
export async function bookVisitOnce(client: QueryClient, { carId, prepare, book }: VisitBooking) {
  let mayArriveYet = visitsBefore.has(carId);

  const find = async (): Promise<BookedVisit | undefined> => {
    const visits = (await fetchServiceRecords(client)).filter(({ CarId }) => CarId === carId);
    const before = visitsBefore.get(carId);
    if (!before) visitsBefore.set(carId, new Set(visits.map(({ EventId }) => EventId)));
    const record = before && visits.find(({ EventId }) => !before.has(EventId));
    return record && { record, reply: { UserInfo: localizedStrings.alerts.requestSent } };
  };
  const make = async (): Promise<BookedVisit> => {
    mayArriveYet = true;
    return { reply: await book() };
  };

  try {
    const outcome = await makeOnce({ find, prepare, make });
    mayArriveYet = false;
    return outcome;
  } catch (failure) {
    if (isClearRefusal(failure)) mayArriveYet = false;
    throw failure;
  } finally {
    if (!mayArriveYet) visitsBefore.delete(carId);
  }
}

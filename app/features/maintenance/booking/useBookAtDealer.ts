import { useChangeDealerMutation } from '@/features/cars/dealerSystem/personalDealerQueries';
import { fetchLSClientInfo } from '@/features/cars/dealerSystem/queries';
import { getDealerPointId } from '@/features/dealers/points/externalDealers';
import { withTimeout } from '@/platform/withTimeout';
import { getSessionSignal } from '@/services/auth/tokens/session';
import { makeOnce } from '@/services/query/makeOnce';

import { postVisit, type VisitRequest } from './postVisit';

const READ_TIMEOUT_MS = 5_000;

let previousVisit: Promise<unknown> = Promise.resolve();

/**
 * Booking requests always go to the personal dealer, so the chosen dealer is first saved as the personal one.
 * If that fails, nothing is booked: the visit would go to another dealer. For the same reason, each visit waits for the
 * previous one.
 */
export function useBookAtDealer() {
  const changeDealer = useChangeDealerMutation();

  const book = async (visit: VisitRequest) => {
    const dealerPointId = getDealerPointId(visit.location ?? undefined);
    if (dealerPointId) {
      // Not from the cache: the personal dealer may have been changed on another device.
      const info = await withTimeout(fetchLSClientInfo(), READ_TIMEOUT_MS, 'Client').catch(() => undefined);
      if (info?.PersonalDealerPointId !== dealerPointId) await changeDealer.mutateAsync(dealerPointId);
    }
    return makeOnce(() => postVisit(visit));
  };

  return (visit: VisitRequest) => {
    const session = getSessionSignal();
    const booking = previousVisit.then(() => {
      if (session.aborted) throw new Error('The user has signed out');
      return book(visit);
    });
    previousVisit = booking.catch(() => undefined);
    return booking;
  };
}

import { useQueryClient } from '@tanstack/react-query';

import { useChangeDealerMutation } from '@/features/cars/dealerSystem/personalDealerQueries';
import { fetchLSClientInfo } from '@/features/cars/dealerSystem/queries';
import { getDealerPointId } from '@/features/dealers/points/externalDealers';
import { bookAlone } from '@/services/query/bookAlone';

import { bookVisit, type VisitRequest } from './bookVisit';
import { bookVisitOnce } from './bookVisitOnce';
import { keepAhead } from './visitMoments';

/**
 * Books at the dealer of the request, who becomes the personal one first: where that fails, nothing is booked, as
 * the visit would land at another dealer. A moment that has passed while the form was filled in is moved on, which
 * `showDate` tells the form. Gives the visit as it was asked for, and the dealer system's reply; `earlier` is the visit
 * of a former request whose answer was lost, in place of which nothing was booked.
 */
export function useVisitBooking(showDate: (date: Date) => void) {
  const client = useQueryClient();
  const changeDealer = useChangeDealerMutation();

  return async (request: VisitRequest) => {
    const visit = { ...request, date: keepAhead(request.date) };
    showDate(visit.date);

    const dealerPointId = getDealerPointId(visit.location ?? undefined);
    const becomeClient = async () => {
      if (!dealerPointId) return;
      // Past the cache: the personal dealer may have been changed on another device.
      const info = await fetchLSClientInfo().catch(() => undefined);
      if (info?.PersonalDealerPointId !== dealerPointId) await changeDealer.mutateAsync(dealerPointId);
    };
    const carId = Number(visit.car.carId);
    const { made, isEarlier } = await bookAlone(carId, () =>
      bookVisitOnce(client, { carId, prepare: becomeClient, book: () => bookVisit(visit) }),
    );
    return { visit, reply: made.reply, earlier: isEarlier ? made.record : undefined };
  };
}

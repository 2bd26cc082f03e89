import { useQueryClient } from '@tanstack/react-query';

import { useChangeDealerMutation } from '@/features/cars/dealerSystem/personalDealerQueries';
import { useLSClientInfoQuery } from '@/features/cars/dealerSystem/queries';
import { getDealerPointId } from '@/features/dealers/points/externalDealers';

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
  const clientInfo = useLSClientInfoQuery();
  const changeDealer = useChangeDealerMutation();

  return async (request: VisitRequest) => {
    const visit = { ...request, date: keepAhead(request.date) };
    showDate(visit.date);

    const dealerPointId = getDealerPointId(visit.location ?? undefined);
    // A record whose refresh has failed may name the dealer from before the last change.
    const personalId = clientInfo.isError ? undefined : clientInfo.data?.PersonalDealerPointId;
    const isElsewhere = !!dealerPointId && dealerPointId !== personalId;
    const { made, isEarlier } = await bookVisitOnce(client, {
      carId: Number(visit.car.carId),
      prepare: async () => isElsewhere && changeDealer.mutateAsync(dealerPointId),
      book: () => bookVisit(visit),
    });
    return { visit, reply: made.reply, earlier: isEarlier ? made.record : undefined };
  };
}

import { useChangeDealerMutation } from '@/features/cars/dealerSystem/personalDealerQueries';
import { useRouteResult } from '@/navigation/useWayBack';
import { type SendOptions, useSend } from '@/ui/kit/requests/useSend';

import { setDealerConfirmed } from '../dealerConfirmation';

/** Makes the dealer that the map brings back to this screen the personal one. Tells whether that is under way. */
export function usePickedDealerSaving(
  route: 'Garage' | 'DealerConfirmOnboarding',
  options: SendOptions<[number], void>,
): boolean {
  const { mutateAsync: changeDealer } = useChangeDealerMutation({ onSuccess: setDealerConfirmed });
  const { send, isSending } = useSend((pointId: number) => changeDealer(pointId), options);

  // The map returns a number. A text has come with a link, and no link may change the dealer unasked.
  useRouteResult(route, 'dealerPointId', (pointId) => typeof pointId === 'number' && send(pointId));

  return isSending;
}

import { useChangeDealerMutation } from '@/features/cars/dealerSystem/personalDealerQueries';
import { useRouteResult } from '@/navigation/useSafeNavigation';
import { type SendOptions, useSend } from '@/ui/kit/requests/useSend';

import { setDealerConfirmed } from '../dealerConfirmation';

/** Saves the dealer that the map returns to this route as the personal dealer. Returns whether it is being saved. */
export function usePickedDealerSaving(
  route: 'Garage' | 'DealerConfirmOnboarding',
  options: SendOptions<[number], void>,
): boolean {
  const { mutateAsync: changeDealer } = useChangeDealerMutation({ onSuccess: setDealerConfirmed });
  const { send, isSending } = useSend((pointId: number) => changeDealer(pointId), options);

  // Security: a string comes from a link, which must not change the dealer. The map returns a number.
  useRouteResult(route, 'dealerPointId', (pointId) => typeof pointId === 'number' && send(pointId));

  return isSending;
}

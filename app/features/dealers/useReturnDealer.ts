import type { AppRouteName } from '@/navigation/routeParams';
import { useWayBack } from '@/navigation/useWayBack';

/** Hands a picked dealer to the screen that has named itself as the picker's caller. */
export function useReturnDealer() {
  const { returnTo } = useWayBack();
  return (caller: string, dealerPointId: number, callerParams?: object) =>
    returnTo(caller as AppRouteName, { ...callerParams, dealerPointId });
}

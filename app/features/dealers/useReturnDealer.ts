import type { AppRouteName } from '@/navigation/routeParams';
import { useWayBack } from '@/navigation/useWayBack';

/** Returns the chosen dealer to the route that has opened the map. */
export function useReturnDealer() {
  const { returnTo } = useWayBack();
  return (caller: string, dealerPointId: number, callerParams?: object) =>
    returnTo(caller as AppRouteName, { ...callerParams, dealerPointId });
}

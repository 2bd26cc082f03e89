import type { AppRouteName } from '@/navigation/routeParams';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';

/** Returns the chosen dealer to the route that has opened the map. */
export function useReturnDealer() {
  const { returnTo } = useSafeNavigation();
  return (caller: string, dealerPointId: number, callerParams?: object) =>
    returnTo(caller as AppRouteName, { ...callerParams, dealerPointId });
}

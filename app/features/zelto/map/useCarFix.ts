import { useIsFocused } from '@react-navigation/native';

import { type CarFix, useZeltoTelematicsLocationQuery } from '../location/queries';

/** Where the active car was last seen; with `isFollowed` it is asked for again and again while the screen is on top. */
export function useCarFix(isFollowed: boolean | undefined): CarFix | null | undefined {
  // Not by `enabled`: a query that is switched on again would ask anew for an access code that was just declined.
  const resting = useIsFocused() ? {} : ({ refetchInterval: false, refetchOnReconnect: false } as const);
  return useZeltoTelematicsLocationQuery({ enabled: isFollowed === true, ...resting }).data;
}

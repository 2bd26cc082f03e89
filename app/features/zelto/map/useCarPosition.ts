import { useIsFocused } from '@react-navigation/native';

import { type CarPosition, useZeltoTelematicsLocationQuery } from '../location/queries';

/** The last known position of the active car. With `isFollowed` it is polled while the screen is focused. */
export function useCarPosition(isFollowed: boolean | undefined): CarPosition | null | undefined {
  // Pause with these options, not with `enabled`: enabling the query again would refetch, and ask again for an access
  // code that the user has just declined.
  const paused = useIsFocused() ? {} : ({ refetchInterval: false, refetchOnReconnect: false } as const);
  return useZeltoTelematicsLocationQuery({ enabled: isFollowed === true, ...paused }).data;
}

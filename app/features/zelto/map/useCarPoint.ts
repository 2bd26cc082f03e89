import { useIsFocused } from '@react-navigation/native';

import type { MapPoint } from '@/platform/maps/types';

import { getCarPoint } from '../location/locateCar';
import { useZeltoTelematicsLocationQuery } from '../location/queries';

/** Where the active car was last seen; with `isFollowed` it is asked for again and again while the screen is on top. */
export function useCarPoint(isFollowed: boolean | undefined): MapPoint | undefined {
  // Not by `enabled`: a query that is switched on again would ask anew for an access code that was just declined.
  const resting = useIsFocused() ? {} : ({ refetchInterval: false, refetchOnReconnect: false } as const);
  return getCarPoint(useZeltoTelematicsLocationQuery({ enabled: isFollowed === true, ...resting }).data);
}

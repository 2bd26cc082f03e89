import { type Query, queryOptions, useQuery } from '@tanstack/react-query';

import type { MapPoint } from '@/platform/maps/types';
import { ZAVTelematics } from '@/platform/telematicsSdk';
import type { GatedQueryOverrides } from '@/services/query/queryOverrides';

import { callCar } from '../connection/callCar';
import { DroppedCallError } from '../connection/failures';
import {
  useZeltoTelematicsInfo,
  type ZeltoTelematicsInfoContextValue,
} from '../connection/useZeltoTelematicsInfo';

const POLL_INTERVAL = 5000;
const RETRY_DELAY = 5;

export const getZeltoTelematicsLocationQueryKey = (vin: string | null) =>
  ['zelto-telematics', vin, 'location'] as const;

/** Where a car was last seen, and when. */
export interface CarFix {
  point: MapPoint;
  seenAt: Date;
  /** The car has no position now. */
  isOld?: boolean;
}

/** One read of the active car's position; null while no position is known. It may ask for the access code. */
export const getZeltoTelematicsLocationQueryOptions = (info: ZeltoTelematicsInfoContextValue) =>
  queryOptions<CarFix | null>({
    queryKey: getZeltoTelematicsLocationQueryKey(info.activeVIN),
    queryFn: async ({ client, queryKey }) => {
      const { vehicleState } = await callCar(info, () => ZAVTelematics.getLocation());
      const { lat, lon } = vehicleState ?? {};
      if (lat && lon) return { point: { lat, lon }, seenAt: new Date() };
      // A car without a position, as in an underground garage, reports 0.
      const last = client.getQueryData<CarFix | null>(queryKey);
      return last ? { ...last, isOld: true } : null;
    },
    networkMode: 'always',
    retry: false,
    gcTime: Infinity,
  });

const wasDeclined = (query: Query<CarFix | null>) => query.state.error instanceof DroppedCallError;

/** Follows the active car. Once the user has declined the access code, it rests until `refetch` or a new screen. */
export function useZeltoTelematicsLocationQuery({
  enabled = true,
  ...options
}: GatedQueryOverrides<CarFix | null> = {}) {
  const info = useZeltoTelematicsInfo();
  return useQuery<CarFix | null>({
    ...getZeltoTelematicsLocationQueryOptions(info),
    refetchInterval: (query) => !wasDeclined(query) && POLL_INTERVAL,
    refetchOnReconnect: (query) => !wasDeclined(query),
    retry: (failures, failure) => failures < 1 && !(failure instanceof DroppedCallError),
    retryDelay: RETRY_DELAY,
    retryOnMount: true,
    ...options,
    enabled: !!info.activeVIN && enabled,
  });
}

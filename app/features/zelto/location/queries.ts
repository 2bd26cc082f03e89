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

const POLL_INTERVAL_MS = 5000;
const RETRY_DELAY_MS = 5;

export const getZeltoTelematicsLocationQueryKey = (vin: string | null) =>
  ['zelto-telematics', vin, 'location'] as const;

/** The last known position of a car. */
export interface CarPosition {
  point: MapPoint;
  seenAt: Date;
  /** The car reports no position at the moment. */
  isOld?: boolean;
}

/** Reads the active car's position once; null if none is known. May ask for the access code. */
export const getZeltoTelematicsLocationQueryOptions = (info: ZeltoTelematicsInfoContextValue) =>
  queryOptions<CarPosition | null>({
    queryKey: getZeltoTelematicsLocationQueryKey(info.activeVIN),
    queryFn: async ({ client, queryKey }) => {
      const { vehicleState } = await callCar(info, () => ZAVTelematics.getLocation());
      const { lat, lon } = vehicleState ?? {};
      if (lat && lon) return { point: { lat, lon }, seenAt: new Date() };
      // Cars without a GPS signal, for example in an underground garage, report 0.
      const last = client.getQueryData<CarPosition | null>(queryKey);
      return last ? { ...last, isOld: true } : null;
    },
    networkMode: 'always',
    retry: false,
    gcTime: Infinity,
  });

const isCodeDeclined = (query: Query<CarPosition | null>) => query.state.error instanceof DroppedCallError;

/** Polls the position until the user declines the access code. `refetch` or a remount restarts it. */
export function useZeltoTelematicsLocationQuery({
  enabled = true,
  ...options
}: GatedQueryOverrides<CarPosition | null> = {}) {
  const info = useZeltoTelematicsInfo();
  return useQuery<CarPosition | null>({
    ...getZeltoTelematicsLocationQueryOptions(info),
    refetchInterval: (query) => !isCodeDeclined(query) && POLL_INTERVAL_MS,
    refetchOnReconnect: (query) => !isCodeDeclined(query),
    retry: (failures, failure) => failures < 1 && !(failure instanceof DroppedCallError),
    retryDelay: RETRY_DELAY_MS,
    retryOnMount: true,
    ...options,
    enabled: !!info.activeVIN && enabled,
  });
}

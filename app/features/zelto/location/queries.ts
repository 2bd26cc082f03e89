import { type Query, queryOptions, useQuery } from '@tanstack/react-query';

import { ZAVTelematics } from '@/platform/telematicsSdk';
import type { ZAVCommandResult } from '@/platform/telematicsSdk/types';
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

/** One read of the active car's position. It may ask for the access code. */
export const getZeltoTelematicsLocationQueryOptions = (info: ZeltoTelematicsInfoContextValue) =>
  queryOptions<ZAVCommandResult>({
    queryKey: getZeltoTelematicsLocationQueryKey(info.activeVIN),
    queryFn: () => callCar(info, () => ZAVTelematics.getLocation()),
    networkMode: 'always',
    retry: false,
  });

const wasDeclined = (query: Query<ZAVCommandResult>) => query.state.error instanceof DroppedCallError;

/** Follows the active car. Once the user has declined the access code, it rests until `refetch` or a new screen. */
export function useZeltoTelematicsLocationQuery({
  enabled = true,
  ...options
}: GatedQueryOverrides<ZAVCommandResult> = {}) {
  const info = useZeltoTelematicsInfo();
  return useQuery<ZAVCommandResult>({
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

import { useQuery, type UseQueryOptions } from '@tanstack/react-query';

import type { LSServiceHistoryItem } from '@/api/garage/serviceRecords';
import { GarageApi } from '@/services/backend/registry/garage';

import { useIsAuthorizedLSQueryEnabled } from './useIsAuthorizedLSQueryEnabled';

/** Only visits of this type are rated. */
export const RATED_VISIT_TYPE = 1;

/** The user's past visits to the service: all, or those of one car of the dealer system. */
export function useUserCarsMaintenancesQuery(
  lsCarId?: number,
  options?: Partial<UseQueryOptions<LSServiceHistoryItem[]>>,
) {
  const enabled = useIsAuthorizedLSQueryEnabled();
  return useQuery<LSServiceHistoryItem[]>({
    queryKey: ['cars/maintenance', lsCarId],
    queryFn: async () => {
      const { data } = await GarageApi.v1ServiceHistoryGet();
      return lsCarId ? data.filter(({ CarId }) => CarId === lsCarId) : data;
    },
    enabled,
    ...options,
  });
}

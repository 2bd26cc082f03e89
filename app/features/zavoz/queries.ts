import { useQuery, type UseQueryOptions } from '@tanstack/react-query';

import type { TelematicsProfile } from '@/api/telematics/unitRecords';
import { useAuth } from '@/services/auth/useAuth';
import { TelematicsCheckVinApi, TelematicsUnitsApi } from '@/services/backend/registry/telematics';
import { readList, readOptionalRecord, readPage } from '@/services/query/answers';
import type { QueryOverrides } from '@/services/query/queryOverrides';

const MAX_UNITS = 100;

/** The signed-in user's telematics units. */
export function useTelematicsProfilesQuery(options?: Partial<UseQueryOptions<TelematicsProfile[]>>) {
  const { isAuth } = useAuth();
  return useQuery<TelematicsProfile[]>({
    queryKey: ['zavoz-telematics', 'profiles'],
    queryFn: async () =>
      readPage(await TelematicsUnitsApi.securityObjectControllerFindMany(MAX_UNITS, 0)).data,
    enabled: isAuth === true,
    ...options,
  });
}

/** The unit in a car; null when it has none. */
export const useTelematicsProfileQuery = (vin: string, options?: QueryOverrides<TelematicsProfile | null>) =>
  useQuery({
    queryKey: ['zavoz-telematics', 'profiles', vin],
    queryFn: async () => readOptionalRecord(await TelematicsUnitsApi.securityObjectControllerFind(vin)),
    staleTime: Infinity,
    ...options,
  });

/** Whether a unit can be activated for each of these cars, by VIN. */
export const useZavozTelematicsAvailabilityQuery = (
  vins: string[],
  options?: QueryOverrides<Record<string, boolean>>,
) =>
  useQuery({
    queryKey: ['zavoz-telematics', 'availability', vins],
    queryFn: async () => {
      const answer = await TelematicsCheckVinApi.checkVinControllerCheckVins({ vins });
      return Object.fromEntries(readList(answer).map(({ vin, isSuccess }) => [vin, isSuccess]));
    },
    staleTime: Infinity,
    enabled: vins.length > 0,
    retry: false,
    ...options,
  });

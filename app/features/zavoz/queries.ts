import { useQuery, type UseQueryOptions } from '@tanstack/react-query';

import type { TelematicsProfile } from '@/api/telematics/unitRecords';
import { useAuth } from '@/services/auth/useAuth';
import { TelematicsUnitsApi } from '@/services/backend/registry/telematics';

const MAX_UNITS = 100;

/** The signed-in user's telematics units. */
export function useTelematicsProfilesQuery(options?: Partial<UseQueryOptions<TelematicsProfile[]>>) {
  const { isAuth } = useAuth();
  return useQuery<TelematicsProfile[]>({
    queryKey: ['zavoz-telematics', 'profiles'],
    queryFn: async () =>
      (await TelematicsUnitsApi.securityObjectControllerFindMany(MAX_UNITS, 0)).data.data ?? [],
    enabled: isAuth === true,
    ...options,
  });
}

import { useQueryClient } from '@tanstack/react-query';

import { getBackendUserCarsQueryKey } from '@/features/cars/backendCarQueries';
import { getGarageBaseQueryKey } from '@/features/cars/dealerSystem/queries';
import { getCarsBaseQueryKey } from '@/features/cars/lsCarQueries';
import { refreshAccessToken } from '@/services/auth/tokens/accessTokens';
import { useAuth } from '@/services/auth/useAuth';

/**
 * Changes the account's brand and refreshes all data that depends on it. The access token contains the brand, so the
 * result is false if there is no new token: all lists would stay the same.
 */
export function useBrandChange() {
  const { loadUserData } = useAuth();
  const client = useQueryClient();

  return async (request: () => Promise<unknown>): Promise<boolean> => {
    await request();
    const token = await refreshAccessToken();
    void client.invalidateQueries({ queryKey: getGarageBaseQueryKey() });
    void client.invalidateQueries({ queryKey: getBackendUserCarsQueryKey() });
    void client.invalidateQueries({ queryKey: getCarsBaseQueryKey() });
    loadUserData(token);
    return !!token;
  };
}

import { useQueryClient } from '@tanstack/react-query';

import { getBackendUserCarsQueryKey } from '@/features/cars/backendCarQueries';
import { getGarageBaseQueryKey } from '@/features/cars/dealerSystem/queries';
import { getCarsBaseQueryKey } from '@/features/cars/lsCarQueries';
import { refreshAccessToken } from '@/services/auth/tokens/accessTokens';
import { useAuth } from '@/services/auth/useAuth';

/**
 * Gives the function that has the identity service change the account's brand, and reads anew what follows it. The
 * brand travels in the token: it tells whether a new one has come, as with the old one every list stays as it was.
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

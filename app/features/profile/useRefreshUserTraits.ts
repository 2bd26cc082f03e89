import { refreshAccessToken } from '@/services/auth/tokens/accessTokens';
import { useAuth } from '@/services/auth/useAuth';
import { aLogger } from '@/services/logger/aLogger';

/**
 * Returns a function that refreshes the access token and reads the user's data from it. Call it after a change in the
 * identity service, as the old token contains the old data. Never rejects.
 */
export function useRefreshUserTraits() {
  const { loadUserData } = useAuth();
  return async (onDone?: () => void): Promise<void> => {
    try {
      loadUserData(await refreshAccessToken());
    } catch (cause) {
      aLogger.warn(new Error('Warning: error on fetching data from the new token', { cause }));
    }
    onDone?.();
  };
}

import { refreshAccessToken } from '@/services/auth/tokens/accessTokens';
import { useAuth } from '@/services/auth/useAuth';
import { aLogger } from '@/services/logger/aLogger';

/**
 * Gives the function that reads the user anew after the identity service has changed something about them: the
 * access token tells who they are, and only a new one tells the change. It never fails.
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

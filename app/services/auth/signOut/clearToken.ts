import { ZAVTelematics } from '@/platform/telematicsSdk';
import { aLogger } from '@/services/logger/aLogger';
import { storage } from '@/services/storage/storage';

import { clearCookies } from './clearCookies';
import { resetAccessTokenState } from '../tokens/accessTokenState';
import { changeSession } from '../tokens/session';

/** The car's SDK keeps a session of its own; where it has none it may throw. */
function signCarOut(): void {
  try {
    ZAVTelematics.logout();
  } catch (failure) {
    aLogger.debugError(failure);
  }
}

/**
 * Forgets and deletes every credential, and the PIN that guards them: it would lock the next user out. All
 * but the cookies is gone when the call returns, so that a sign-in during the wait loses nothing.
 */
export async function clearToken(): Promise<void> {
  aLogger.debug('Clear on logout');
  const cookies = clearCookies();
  changeSession();
  resetAccessTokenState();
  storage.sessionToken.clear();
  storage.clearTelematicsTasksInfo();
  storage.zeltoTelematicsInfo.clear();
  storage.clearTokens();
  storage.pincode.clear();
  signCarOut();
  await cookies;
}

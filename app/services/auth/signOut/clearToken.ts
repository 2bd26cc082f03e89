import { ZAVTelematics } from '@/platform/telematicsSdk';
import { aLogger } from '@/services/logger/aLogger';
import { storage } from '@/services/storage/storage';

import { clearCookies } from './clearCookies';
import { resetAccessTokenState } from '../tokens/accessTokenState';
import { changeSession } from '../tokens/session';

/** The telematics SDK has its own session, and may throw if there is none. */
function endTelematicsSession(): void {
  try {
    ZAVTelematics.logout();
  } catch (failure) {
    aLogger.debugError(failure);
  }
}

/**
 * Deletes all credentials, and the PIN, which would lock the next user out. Everything except the cookies is deleted
 * synchronously, so that a sign-in during the wait loses nothing.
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
  endTelematicsSession();
  await cookies;
}

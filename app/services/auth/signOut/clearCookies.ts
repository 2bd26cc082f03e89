import { clearCookies as clearPlatformCookies } from '@/platform/cookies';
import { withTimeout } from '@/platform/withTimeout';
import { aLogger } from '@/services/logger/aLogger';

import { LOGOUT_STEP_TIMEOUT } from './logoutStepTimeout';

/** Deletes every cookie of the app's HTTP stack, the identity service's among them. Never fails nor hangs. */
export async function clearCookies(): Promise<void> {
  try {
    const result = await withTimeout(clearPlatformCookies(), LOGOUT_STEP_TIMEOUT, 'Cookies');
    aLogger.info('Cookie clear result:', result);
  } catch (cause) {
    aLogger.error(new Error('Error when trying to clear cookies', { cause }));
  }
}

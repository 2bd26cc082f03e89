import { clearCookies as clearPlatformCookies } from '@/platform/cookies';
import { withTimeout } from '@/platform/withTimeout';
import { aLogger } from '@/services/logger/aLogger';

import { LOGOUT_STEP_TIMEOUT } from './logoutStepTimeout';

/** Deletes all cookies of the HTTP client, also those of the identity service. Never rejects or hangs. */
export async function clearCookies(): Promise<void> {
  try {
    const result = await withTimeout(clearPlatformCookies(), LOGOUT_STEP_TIMEOUT, 'Cookies');
    aLogger.info('Cookie clear result:', result);
  } catch (cause) {
    aLogger.error(new Error('Error when trying to clear cookies', { cause }));
  }
}

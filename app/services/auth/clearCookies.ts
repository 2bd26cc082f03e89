import { clearCookies as clearPlatformCookies } from '@/platform/cookies';
import { aLogger } from '@/services/logger/aLogger';

/** Deletes every cookie of the app's HTTP stack, the identity service's among them. Never fails. */
export async function clearCookies(): Promise<void> {
  try {
    aLogger.info('Cookie clear result:', await clearPlatformCookies());
  } catch (cause) {
    aLogger.error(new Error('Error when trying to clear cookies', { cause }));
  }
}

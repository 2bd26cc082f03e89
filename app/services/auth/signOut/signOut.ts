import { setCrashReportUser } from '@/platform/crashReports';
import { getDeviceId } from '@/platform/deviceInfo';
import { setBadgeCount } from '@/platform/localNotifications';
import { getPushToken } from '@/platform/push';
import { withTimeout } from '@/platform/withTimeout';
import { resetAnalyticsUserProfile, setAnalyticsUserId } from '@/services/analytics/analyticsUser';
import { PushNotificationsApi } from '@/services/backend/registry/notifications';
import { aLogger } from '@/services/logger/aLogger';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';

import { clearToken } from './clearToken';
import { clearUserData } from './clearUserData';
import { LOGOUT_STEP_TIMEOUT } from './logoutStepTimeout';
import { getSessionSignal } from '../tokens/session';

const limit = <Value>(step: Promise<Value>, name: string) => withTimeout(step, LOGOUT_STEP_TIMEOUT, name);

/** One step of the sign-out: its failure is written down and stops no other step. */
async function guard<Value>(
  step: () => Value | Promise<Value>,
  report = aLogger.error,
): Promise<Value | undefined> {
  try {
    return await step();
  } catch (failure) {
    report(failure, 'Error on logout handling');
    return undefined;
  }
}

/** While the access token still lives: the service detaches the device from the token's user. */
async function detachDevice(): Promise<void> {
  const pushToken =
    storage.general.getString(GeneralStorageKeysEnum.FCM_TOKEN) ||
    (await limit(getPushToken(), 'Push token'));
  if (!pushToken) return;
  // Dropped at the limit: served late, the request could detach the device from the next user.
  const abort = new AbortController();
  try {
    await limit(
      PushNotificationsApi.pushNotificationControllerRemoveUser({ pushToken }, { signal: abort.signal }),
      'Detaching the push token',
    );
  } finally {
    abort.abort();
  }
}

async function clearStores(): Promise<void> {
  const credentials = guard(clearToken);
  await guard(storage.codeVerifier.clear);
  await guard(clearUserData);
  await credentials;
}

/**
 * Forgets the user outside the screens, in some seconds at the most. Never fails; false when somebody
 * has signed in meanwhile, whose session then stays as it is.
 */
export async function signOut(): Promise<boolean> {
  const session = getSessionSignal();
  // Credentials that are refused meanwhile end the session, too.
  const hasNextUser = () => session !== getSessionSignal() && !!storage.getRefreshToken();
  const deviceId = guard(() => limit(getDeviceId(), 'Device id'));
  // Services may be out of reach, or refuse a user whose session they have ended.
  const detaching = guard(detachDevice, aLogger.warn);
  // Refused credentials are gone already, so the next user can sign in during that wait.
  if (!storage.getRefreshToken()) await guard(clearUserData);
  await detaching;
  if (hasNextUser()) return false;
  await clearStores();
  const guestId = await deviceId;
  if (hasNextUser()) return false;
  await guard(() => {
    if (guestId) setAnalyticsUserId(guestId);
  });
  await guard(resetAnalyticsUserProfile);
  await guard(() => setCrashReportUser(null));
  await guard(() => limit(setBadgeCount(0), 'Icon badge'));
  return true;
}

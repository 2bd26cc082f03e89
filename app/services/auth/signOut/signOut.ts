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

/** Runs one step. Its error is logged and does not stop the other steps. */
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

/** Must run before the access token is deleted: the service reads the user from it. */
async function detachDevice(): Promise<void> {
  const pushToken =
    storage.general.getString(GeneralStorageKeysEnum.FCM_TOKEN) ||
    (await limit(getPushToken(), 'Push token'));
  if (!pushToken) return;
  // Abort after the timeout: a late request could detach the device from the next user.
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
 * Deletes the user's credentials and data within some seconds; React state is not included. Never rejects. Returns
 * false if another user has signed in meanwhile, whose session is kept.
 */
export async function signOut(): Promise<boolean> {
  const session = getSessionSignal();
  // A changed signal alone is not enough: rejected credentials change it, too.
  const hasNextUser = () => session !== getSessionSignal() && !!storage.getRefreshToken();
  const deviceId = guard(() => limit(getDeviceId(), 'Device id'));
  // Only a warning: offline, or after the server has ended the session, this fails as expected.
  const detaching = guard(detachDevice, aLogger.warn);
  // After rejected credentials the next user can sign in during the wait below, so the old data must go now.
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

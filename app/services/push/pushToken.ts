import { setUninstallToken } from '@/platform/attribution';
import { getPushToken, requestNotificationPermission } from '@/platform/push';
import { setAnalyticsUserProfilePushState } from '@/services/analytics/analyticsUser';
import { sessionRestoredListeners } from '@/services/auth/sessionListeners';
import { PushNotificationsApi } from '@/services/backend/registry/notifications';
import { aLogger } from '@/services/logger/aLogger';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';

/** Asks where the system still lets the app ask; true where it knows no such permission. */
export const requestUserNotificationPermission = (): Promise<boolean> => requestNotificationPermission();

/** This device's address at the push service, kept for the sign-out; nothing when there is none. */
export async function getFcmToken(): Promise<string | undefined> {
  const token = await getPushToken();
  storage.general.set(GeneralStorageKeysEnum.FCM_TOKEN, token);
  return token || undefined;
}

/** Asks for the permission and registers the device for pushes. Never fails; nobody waits for it. */
export async function sendFcmToken(): Promise<void> {
  try {
    const isPermitted = await requestUserNotificationPermission();
    setAnalyticsUserProfilePushState(isPermitted);
    storage.general.set(GeneralStorageKeysEnum.HAS_NOTIFICATION_PERMISSION, isPermitted);
    if (!isPermitted) return;
    const pushToken = await getFcmToken();
    if (!pushToken) return;
    setUninstallToken(pushToken);
    await PushNotificationsApi.pushNotificationControllerAddToken({ pushToken });
  } catch (cause) {
    aLogger.warn(new Error('Warning: error when trying to send FCM token', { cause }));
    const stop = sessionRestoredListeners.add(() => {
      stop();
      void sendFcmToken();
    });
  }
}

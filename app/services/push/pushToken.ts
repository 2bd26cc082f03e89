import { setUninstallToken } from '@/platform/attribution';
import { getPushToken, requestNotificationPermission } from '@/platform/push';
import { setAnalyticsUserProfilePushState } from '@/services/analytics/analyticsUser';
import { sessionRestoredListeners } from '@/services/auth/sessionListeners';
import { PushNotificationsApi } from '@/services/backend/registry/notifications';
import { aLogger } from '@/services/logger/aLogger';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';

/** Shows the system's prompt if that is still allowed. Resolves to true on systems without this permission. */
export const requestUserNotificationPermission = (): Promise<boolean> => requestNotificationPermission();

/** Also stores the token: the sign-out needs it to unregister the device. */
export async function getFcmToken(): Promise<string | undefined> {
  const token = await getPushToken();
  storage.general.set(GeneralStorageKeysEnum.FCM_TOKEN, token);
  return token || undefined;
}

/** Requests the permission and registers the device for pushes. Never rejects. */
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

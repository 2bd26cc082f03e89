import type * as SdkModule from 'expo-notifications';
import { PermissionsAndroid, Platform } from 'react-native';

import type {
  DeletePushToken,
  GetPushToken,
  HasNotificationPermission,
  RequestNotificationPermission,
  SubscribeToPushMessages,
} from './types';

// Loaded on first use, because importing it throws where its native module is missing, as in tests.
const getSdk = () => require('expo-notifications') as typeof SdkModule;

const ANDROID_13 = 33;

export const hasNotificationPermission: HasNotificationPermission = async () =>
  (await getSdk().getPermissionsAsync()).granted;

export const requestNotificationPermission: RequestNotificationPermission = async () => {
  if (Number(Platform.Version) < ANDROID_13) return true;
  const permission = await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.POST_NOTIFICATIONS);
  return permission === PermissionsAndroid.RESULTS.GRANTED;
};

export const getPushToken: GetPushToken = async () => {
  const { data } = await getSdk().getDevicePushTokenAsync();
  return typeof data === 'string' ? data : '';
};

export const deletePushToken: DeletePushToken = () => getSdk().unregisterForNotificationsAsync();

export const subscribeToPushMessages: SubscribeToPushMessages = (listener) => {
  const subscription = getSdk().addNotificationReceivedListener(({ request }) => {
    const { trigger, content, identifier } = request;
    // The event also reports notifications that the app itself displays.
    if (!trigger || !('type' in trigger) || trigger.type !== 'push') return;
    const remote = 'remoteMessage' in trigger ? trigger.remoteMessage : undefined;
    const title = remote?.notification?.title ?? content.title ?? undefined;
    const body = remote?.notification?.body ?? content.body ?? undefined;
    listener({
      id: remote?.messageId ?? identifier,
      data: remote?.data ?? (content.data as Record<string, string> | undefined),
      display: title || body ? { title, body, subtitle: content.subtitle ?? undefined } : undefined,
    });
  });
  return () => subscription.remove();
};

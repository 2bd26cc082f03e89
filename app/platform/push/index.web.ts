import { getDeviceId } from '../deviceInfo';
import { withTimeout } from '../withTimeout';
import type {
  DeletePushToken,
  GetPushToken,
  HasNotificationPermission,
  PushMessage,
  RequestNotificationPermission,
  SubscribeToPushMessages,
} from './types';

// To test a push in the browser, dispatch this event on `window` with the message as `detail`.
const PUSH_EVENT = 'app-push-message';

const isSupported = () => typeof Notification !== 'undefined';

export const hasNotificationPermission: HasNotificationPermission = async () =>
  isSupported() && Notification.permission === 'granted';

export const requestNotificationPermission: RequestNotificationPermission = async () => {
  if (!isSupported()) return false;
  if (Notification.permission !== 'default') return Notification.permission === 'granted';
  try {
    // Timeout: some browsers show the prompt so discreetly that users never respond to it.
    const permission = await withTimeout(Notification.requestPermission(), 30_000, 'Notification permission');
    return permission === 'granted';
  } catch {
    return false;
  }
};

export const getPushToken: GetPushToken = async () => `browser-${await getDeviceId()}`;

export const deletePushToken: DeletePushToken = async () => {};

export const subscribeToPushMessages: SubscribeToPushMessages = (listener) => {
  const handle = (event: Event) => listener((event as CustomEvent<PushMessage>).detail);
  window.addEventListener(PUSH_EVENT, handle);
  return () => window.removeEventListener(PUSH_EVENT, handle);
};

/*
 * Shows notifications with the browser's `Notification` API and reports clicks on them to the
 * listeners subscribed in this page.
 */
import { randomId } from '../random';
import type {
  CreateNotificationChannel,
  DisplayNotification,
  NotificationTap,
  SetBadgeCount,
  SubscribeToNotificationTaps,
  GetLaunchTap,
} from './types';

const listeners = new Set<(tap: NotificationTap) => void>();

// Notification channels exist only on Android.
export const createNotificationChannel: CreateNotificationChannel = async () => {};

export const displayNotification: DisplayNotification = async ({ id = randomId(), title, body, data }) => {
  // Without support or permission nothing is shown and nothing is thrown: the caller still gets an
  // id.
  if (typeof Notification === 'undefined' || Notification.permission !== 'granted') return id;
  const notification = new Notification(title ?? '', { body, tag: id });
  notification.onclick = () => {
    window.focus();
    notification.close();
    listeners.forEach((listener) => listener({ title, data }));
  };
  return id;
};

export const setBadgeCount: SetBadgeCount = async (count) => {
  // Without `setAppBadge`, `?.` skips the rest of the chain, including `.catch`.
  await navigator.setAppBadge?.(count).catch(() => {});
};

/**
 * Clicks are handled only by the page that showed the notification, so none is kept for a later
 * start.
 */
export const getLaunchTap: GetLaunchTap = () => undefined;

export const subscribeToNotificationTaps: SubscribeToNotificationTaps = (listener) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

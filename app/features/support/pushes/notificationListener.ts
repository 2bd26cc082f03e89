import type { QueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';

import {
  createNotificationChannel,
  displayNotification,
  getLaunchPress,
  subscribeToNotificationPresses,
} from '@/platform/localNotifications';
import type { NotificationPress } from '@/platform/localNotifications/types';
import { readMarketingPress } from '@/platform/marketing';
import { requestNotificationPermission, subscribeToPushMessages } from '@/platform/push';
import type { PushMessage } from '@/platform/push/types';
import { isUninstallTrackingNotification } from '@/services/analytics/analyticsTracking';
import { aLogger } from '@/services/logger/aLogger';

import { handlePushNotificationPress } from './pushPress';
import { getNotificationsCountQueryKey } from '../notifications/bellQueries';

const CHANNEL = { id: 'default', name: 'Main notifications channel' };

export const createDefaultChannel = (): Promise<void> => createNotificationChannel(CHANNEL);

/** Shows a push that arrived while the app is in front; one without a text to show stays silent. */
export async function showLocalNotification({ id, data, display }: PushMessage): Promise<void> {
  await requestNotificationPermission();
  if (display) await displayNotification({ ...display, id, data, channelId: CHANNEL.id });
}

function addUnreadNotification(client: QueryClient): void {
  const queryKey = getNotificationsCountQueryKey(false);
  // The answer stays as old as it was: a count that was never fetched is still fetched by the next reader.
  const updatedAt = client.getQueryState(queryKey)?.dataUpdatedAt ?? 0;
  client.setQueryData<number>(queryKey, (count = 0) => count + 1, { updatedAt });
}

function openPressed(press?: NotificationPress): void {
  const { data, title } = press ?? {};
  // Pushes of the marketing platform bring a link of their own.
  if (!data || Object.keys(data).length === 0 || readMarketingPress(data)) return;
  handlePushNotificationPress(data, title).catch((failure) => aLogger.warn(failure));
}

/** Counts and shows pushes while the app is in front, and opens what the user presses on. */
export function useNotificationListener(client: QueryClient): void {
  useEffect(() => {
    openPressed(getLaunchPress());
    const unsubscribeFromPresses = subscribeToNotificationPresses(openPressed);
    const unsubscribeFromMessages = subscribeToPushMessages((message) => {
      if (isUninstallTrackingNotification(message)) return;
      addUnreadNotification(client);
      showLocalNotification(message).catch((failure) => aLogger.warn(failure));
    });
    return () => {
      unsubscribeFromPresses();
      unsubscribeFromMessages();
    };
  }, [client]);
}

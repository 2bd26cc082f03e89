import type { QueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';

import {
  createNotificationChannel,
  displayNotification,
  getLaunchTap,
  subscribeToNotificationTaps,
} from '@/platform/localNotifications';
import type { NotificationTap } from '@/platform/localNotifications/types';
import { readMarketingTap } from '@/platform/marketing';
import { requestNotificationPermission, subscribeToPushMessages } from '@/platform/push';
import type { PushMessage } from '@/platform/push/types';
import { isUninstallTrackingNotification } from '@/services/analytics/analyticsTracking';
import { aLogger } from '@/services/logger/aLogger';

import { handlePushNotificationPress } from './pushPress';
import { getNotificationsCountQueryKey } from '../notifications/bellQueries';

const CHANNEL = { id: 'default', name: 'Main notifications channel' };

export const createDefaultChannel = (): Promise<void> => createNotificationChannel(CHANNEL);

/** Shows a push that arrived while the app is in the foreground. Ignores data-only pushes. */
export async function showLocalNotification({ id, data, display }: PushMessage): Promise<void> {
  await requestNotificationPermission();
  if (display) await displayNotification({ ...display, id, data, channelId: CHANNEL.id });
}

function addUnreadNotification(client: QueryClient): void {
  const queryKey = getNotificationsCountQueryKey(false);
  // Keep `updatedAt`, so that the count does not count as fetched.
  const updatedAt = client.getQueryState(queryKey)?.dataUpdatedAt ?? 0;
  client.setQueryData<number>(queryKey, (count = 0) => count + 1, { updatedAt });
}

function openTappedPush(tappedPush?: NotificationTap): void {
  const { data, title } = tappedPush ?? {};
  // Pushes of the marketing platform are handled by `useMindboxDeepLinks`.
  if (!data || Object.keys(data).length === 0 || readMarketingTap(data)) return;
  handlePushNotificationPress(data, title).catch((failure) => aLogger.warn(failure));
}

/** Counts and shows pushes while the app is in the foreground, and opens the target of a tapped one. */
export function useNotificationListener(client: QueryClient): void {
  useEffect(() => {
    openTappedPush(getLaunchTap());
    const unsubscribe = subscribeToNotificationTaps(openTappedPush);
    const unsubscribeFromMessages = subscribeToPushMessages((message) => {
      if (isUninstallTrackingNotification(message)) return;
      addUnreadNotification(client);
      showLocalNotification(message).catch((failure) => aLogger.warn(failure));
    });
    return () => {
      unsubscribe();
      unsubscribeFromMessages();
    };
  }, [client]);
}

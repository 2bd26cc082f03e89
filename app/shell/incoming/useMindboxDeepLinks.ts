import { useEffect } from 'react';

import { waitForNavigationReady } from '@/navigation/gates';
import { openLink } from '@/navigation/openLink';
import { getLaunchTap, subscribeToNotificationTaps } from '@/platform/localNotifications';
import type { NotificationTap } from '@/platform/localNotifications/types';
import { readMarketingTap } from '@/platform/marketing';
import { aLogger } from '@/services/logger/aLogger';

async function openMarketingLink(tappedPush?: NotificationTap): Promise<void> {
  const { url, payload } = readMarketingTap(tappedPush?.data) ?? {};
  if (!url) return;
  // Links into the app return through the system and wait in `useIncomingLinks` until nothing blocks the screens.
  await waitForNavigationReady();
  try {
    await openLink(url);
    aLogger.info(`Mindbox deep link received from PUSH-notification. URL: ${url}`, payload);
  } catch {
    aLogger.info('Cannot open Mindbox deeplink from PUSH-notification', payload);
  }
}

/** Opens the links of tapped marketing pushes. */
export function useMindboxDeepLinks(): void {
  useEffect(() => {
    void openMarketingLink(getLaunchTap());
    return subscribeToNotificationTaps((tappedPush) => void openMarketingLink(tappedPush));
  }, []);
}

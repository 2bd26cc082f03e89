import { useEffect } from 'react';

import { waitForNavigationReady } from '@/navigation/gates';
import { openLink } from '@/navigation/openLink';
import { getLaunchPress, subscribeToNotificationPresses } from '@/platform/localNotifications';
import type { NotificationPress } from '@/platform/localNotifications/types';
import { readMarketingPress } from '@/platform/marketing';
import { aLogger } from '@/services/logger/aLogger';

async function openMarketingLink(tappedPush?: NotificationPress): Promise<void> {
  const { url, payload } = readMarketingPress(tappedPush?.data) ?? {};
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
    void openMarketingLink(getLaunchPress());
    return subscribeToNotificationPresses((tappedPush) => void openMarketingLink(tappedPush));
  }, []);
}

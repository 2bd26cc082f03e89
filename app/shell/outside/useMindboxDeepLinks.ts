import { useEffect } from 'react';

import { waitForNavigationReady } from '@/navigation/gates';
import { openLink } from '@/navigation/openLink';
import { getLaunchPress, subscribeToNotificationPresses } from '@/platform/localNotifications';
import type { NotificationPress } from '@/platform/localNotifications/types';
import { readMarketingPress } from '@/platform/marketing';
import { aLogger } from '@/services/logger/aLogger';

async function openMarketingLink(press?: NotificationPress): Promise<void> {
  const { url, payload } = readMarketingPress(press?.data) ?? {};
  if (!url) return;
  // Links into the app come back through the system and wait there until the screens are free.
  await waitForNavigationReady();
  try {
    await openLink(url);
    aLogger.info(`Mindbox deep link received from PUSH-notification. URL: ${url}`, payload);
  } catch {
    aLogger.info('Cannot open Mindbox deeplink from PUSH-notification', payload);
  }
}

/** Opens the links of pressed pushes that the marketing platform has sent. */
export function useMindboxDeepLinks(): void {
  useEffect(() => {
    void openMarketingLink(getLaunchPress());
    return subscribeToNotificationPresses((press) => void openMarketingLink(press));
  }, []);
}

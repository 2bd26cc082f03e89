import type { QueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';

import { SHARE_AF_INTERNAL_LINK } from '@/navigation/shareLinks';
import { setInviteTemplate, subscribeToAttributionLinks } from '@/platform/attribution';
import { getDeviceId } from '@/platform/deviceInfo';
import { getInitialLink, subscribeToLinks } from '@/platform/links';
import { initAnalyticsTracking } from '@/services/analytics/analyticsTracking';
import { setAnalyticsUserId } from '@/services/analytics/analyticsUser';
import { requestTrackingPermission } from '@/services/analytics/trackingPermission';
import { buildConfig } from '@/services/config/buildConfig';
import { aLogger } from '@/services/logger/aLogger';
import { storage } from '@/services/storage/storage';

import { handleAFDeepLinkPress, type LinkParameters } from './attributionLinks';

function readParameters(link: string): LinkParameters | undefined {
  try {
    return Object.fromEntries(new URL(link).searchParams);
  } catch {
    return undefined;
  }
}

async function reportGuestDevice(): Promise<void> {
  if (storage.getAccessToken()) return;
  const deviceId = await getDeviceId();
  if (deviceId) setAnalyticsUserId(deviceId);
}

/** Opens incoming share links, then starts attribution and analytics. */
export function useTracking({ queryClient }: { queryClient: QueryClient }): void {
  useEffect(() => {
    const open = (parameters: LinkParameters | undefined, payload: unknown) => {
      if (!parameters) return;
      handleAFDeepLinkPress(parameters, payload, queryClient).catch((failure) => aLogger.warn(failure));
    };

    const unsubscribeFromLinks = subscribeToLinks((link) => {
      if (link.startsWith(SHARE_AF_INTERNAL_LINK)) open(readParameters(link), link);
    });
    setInviteTemplate(buildConfig.REACT_ONELINK_TEMPLATE, () =>
      aLogger.info('AppsFlyer: Invite oneLink id successfully set'),
    );
    // Subscribe before the start: the service then reports the link that led to a new installation.
    const unsubscribeFromAttribution = subscribeToAttributionLinks((event) => {
      const { isFound, parameters } = event;
      if (isFound && !parameters.link?.startsWith(SHARE_AF_INTERNAL_LINK)) open(parameters, event);
    });

    const start = async () => {
      // Analytics starts whether or not the user allows tracking.
      await requestTrackingPermission();
      const link = await getInitialLink();
      if (link) open(readParameters(link), link);
      await reportGuestDevice();
      await initAnalyticsTracking(true);
    };
    start().catch((failure) => aLogger.error(failure, 'Error on tracking start'));

    return () => {
      unsubscribeFromLinks();
      unsubscribeFromAttribution();
    };
  }, [queryClient]);
}

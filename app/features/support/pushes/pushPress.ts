import { waitForNavigationReady } from '@/navigation/gates';
import { navigateWhenUnblocked } from '@/navigation/navigateWhenUnblocked';
import { whenUnblocked } from '@/platform/uiBlockers';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { NotificationsApi } from '@/services/backend/registry/notifications';

import { findPushTarget, type PushRecord } from './pushTargets';

let latestTap = 0;

/**
 * Opens the target of a tapped push or of an item in the notification list. `title` is missing for pushes that the
 * system has shown while the app was in the background. Rejects if a request for the target fails.
 */
export async function handlePushNotificationPress(push: PushRecord, title = ''): Promise<void> {
  await waitForNavigationReady();
  // Do not wait for 'policies' here: tracking the tap opens no screen.
  await whenUnblocked('start', 'sign-in', 'lock', 'sign-out');

  const { type, entity, url, entityId, payload } = push;
  void trackAnalyticsEvent(`press_push_${type}`, { entity, url, entityId, payload });
  // The backend identifies a push by its title and rejects an empty one.
  if (title) NotificationsApi.notificationControllerSetOpened(title).catch(() => undefined);

  // Ignore the target of an earlier tap: it would open a second time, or above the target of the latest tap.
  const tap = ++latestTap;
  const open = await findPushTarget(push, title);
  if (open && tap === latestTap) await navigateWhenUnblocked(open);
}

import { waitForNavigationReady } from '@/navigation/gates';
import { navigateWhenUnblocked } from '@/navigation/navigateWhenUnblocked';
import { whenUnblocked } from '@/platform/uiBlockers';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { NotificationsApi } from '@/services/backend/registry/notifications';

import { findPushTarget, type PushRecord } from './pushTargets';

let newestPress = 0;

/**
 * Opens what a pressed push, or an item of the notification centre, is about. `title` is the one that the
 * notification showed; a push that the system itself has shown reaches the app without it. Fails when the target
 * cannot be looked up.
 */
export async function handlePushNotificationPress(push: PushRecord, title = ''): Promise<void> {
  await waitForNavigationReady();
  // Not for the policies: reporting the tap opens no screen.
  await whenUnblocked('start', 'sign-in', 'lock', 'sign-out');

  const { type, entity, url, entityId, payload } = push;
  void trackAnalyticsEvent(`press_push_${type}`, { entity, url, entityId, payload });
  // The backend knows a push by its title and takes no empty one.
  if (title) NotificationsApi.notificationControllerSetOpened(title).catch(() => undefined);

  // What an earlier press has asked for comes late, and would open once more or over what was pressed since.
  const press = ++newestPress;
  const open = await findPushTarget(push, title);
  if (open && press === newestPress) await navigateWhenUnblocked(open);
}

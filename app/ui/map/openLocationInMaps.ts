import { getCurrentPosition } from '@/platform/geolocation';
import { openInMapApp } from '@/platform/mapApps';
import type { Place } from '@/platform/mapApps/types';

/**
 * Opens driving directions in another app, from the device's position if it is known. Rejects when no app can open
 * them.
 */
export async function openLocationInMaps(place: Place): Promise<void> {
  const position = await getCurrentPosition().catch(() => undefined);
  await openInMapApp({ ...place, start: position ?? place.start });
}

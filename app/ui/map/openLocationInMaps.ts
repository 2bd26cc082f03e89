import { getCurrentPosition } from '@/platform/geolocation';
import { openInMapApp } from '@/platform/mapApps';
import type { Place } from '@/platform/mapApps/types';

/** Shows the way by car in an outside map app, from the device's position if there is one. Rejects when no app opens. */
export async function openLocationInMaps(place: Place): Promise<void> {
  const position = await getCurrentPosition().catch(() => undefined);
  await openInMapApp({ ...place, start: position ?? place.start });
}

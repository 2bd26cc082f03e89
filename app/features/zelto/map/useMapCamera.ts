import { useCallback, useRef } from 'react';

import { getCurrentPosition } from '@/platform/geolocation';
import type { MapHandle, MapPoint } from '@/platform/maps/types';

export type CenterMap = (point: MapPoint) => void;

/** The reference for a map of the car, and the one way in which these maps go to a point. */
export function useMapCamera() {
  const map = useRef<MapHandle>(null);
  const centerMap = useCallback<CenterMap>(
    (point) => map.current?.moveCamera(point, { zoom: 14, duration: 0.4 }),
    [],
  );
  return { map, centerMap };
}

/** Without a position the map stays where it is. */
export const centerOnDevice = (centerMap: CenterMap): Promise<void> =>
  getCurrentPosition().then(
    ({ latitude, longitude }) => centerMap({ lat: latitude, lon: longitude }),
    () => undefined,
  );

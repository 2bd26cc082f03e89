/*
 * Provides the map ref and a function that moves its camera to a point, and can centre the map on
 * the device through that same function.
 */
import { useCallback, useRef } from 'react';

import { getCurrentPosition } from '@/platform/geolocation';
import type { MapHandle, MapPoint } from '@/platform/maps/types';

export type CenterMap = (point: MapPoint) => void;

export function useMapCamera() {
  const map = useRef<MapHandle>(null);
  // Stable between renders, so it can be a dependency of effects. Before the map is mounted the
  // ref is null and a call does nothing.
  const centerMap = useCallback<CenterMap>(
    (point) => map.current?.moveCamera(point, { zoom: 14, duration: 0.4 }),
    [],
  );
  return { map, centerMap };
}

/** Does nothing if the device's position is unknown. */
export const centerOnDevice = (centerMap: CenterMap): Promise<void> =>
  getCurrentPosition().then(
    ({ latitude, longitude }) => centerMap({ lat: latitude, lon: longitude }),
    () => undefined,
  );

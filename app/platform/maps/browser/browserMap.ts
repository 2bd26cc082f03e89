import type * as MapLibrary from 'maplibre-gl';
import { createContext, useCallback, useContext, useSyncExternalStore } from 'react';

import type { MapPoint } from '../types';
import type { MarkerLayer } from './MarkerLayer';
import type { ShapeLayer } from './ShapeLayer';

export interface BrowserMap {
  library: typeof MapLibrary;
  map: MapLibrary.Map;
  markers: MarkerLayer;
  shapes: ShapeLayer;
  recolor(mapStyle: string | undefined, isNight: boolean): void;
}

/** Present for the children of a map, which are drawn only once its style has loaded. */
export const BrowserMapContext = createContext<BrowserMap | null>(null);

export function useBrowserMap(): BrowserMap {
  const value = useContext(BrowserMapContext);
  if (!value) throw new Error('Markers and shapes belong inside a map');
  return value;
}

/** A plain value that follows the camera; the caller is drawn anew only when it changes. */
export function useCameraValue<Value extends string | number | boolean>(
  read: (map: MapLibrary.Map) => Value,
): Value {
  const { map } = useBrowserMap();
  const subscribe = useCallback((onMove: () => void) => map.on('move', onMove).unsubscribe, [map]);
  return useSyncExternalStore(subscribe, () => read(map));
}

export const toLngLat = ({ lat, lon }: MapPoint): [number, number] => [lon, lat];
export const toPoint = ({ lat, lng }: { lat: number; lng: number }): MapPoint => ({ lat, lon: lng });

/** The app counts zoom levels in tiles of 256 pixels, this library in tiles of 512. */
export const toLibraryZoom = (zoom: number) => zoom - 1;
export const fromLibraryZoom = (zoom: number) => zoom + 1;

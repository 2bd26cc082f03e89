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

/** Null until the style has loaded. The children of a map are rendered only after that. */
export const BrowserMapContext = createContext<BrowserMap | null>(null);

export function useBrowserMap(): BrowserMap {
  const value = useContext(BrowserMapContext);
  if (!value) throw new Error('Markers and shapes must be children of a map');
  return value;
}

/** A value that depends on the camera. The component re-renders only when the value changes. */
export function useCameraValue<Value extends string | number | boolean>(
  read: (map: MapLibrary.Map) => Value,
): Value {
  const { map } = useBrowserMap();
  const subscribe = useCallback((onMove: () => void) => map.on('move', onMove).unsubscribe, [map]);
  return useSyncExternalStore(subscribe, () => read(map));
}

export const toLngLat = ({ lat, lon }: MapPoint): [number, number] => [lon, lat];
export const toPoint = ({ lat, lng }: { lat: number; lng: number }): MapPoint => ({ lat, lon: lng });

/** Zoom levels: the app uses tiles of 256 pixels, MapLibre tiles of 512. */
export const toLibraryZoom = (zoom: number) => zoom - 1;
export const fromLibraryZoom = (zoom: number) => zoom + 1;

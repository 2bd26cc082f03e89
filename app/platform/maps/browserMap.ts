import type * as MapLibrary from 'maplibre-gl';
import { createContext, useContext } from 'react';

import type { MapPoint } from './types';

export interface BrowserMap {
  library: typeof MapLibrary;
  map: MapLibrary.Map;
}

/** Present for the children of a map, which are drawn only once its style has loaded. */
export const BrowserMapContext = createContext<BrowserMap | null>(null);

export function useBrowserMap(): BrowserMap {
  const value = useContext(BrowserMapContext);
  if (!value) throw new Error('Markers and shapes belong inside a map');
  return value;
}

export const toLngLat = ({ lat, lon }: MapPoint): [number, number] => [lon, lat];

/** The app counts zoom levels in tiles of 256 pixels, this library in tiles of 512. */
export const toLibraryZoom = (zoom: number) => zoom - 1;
export const fromLibraryZoom = (zoom: number) => zoom + 1;

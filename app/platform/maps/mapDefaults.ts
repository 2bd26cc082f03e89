import type { MapCamera, MapGestures } from './types';

/** The European part of Russia. */
export const DEFAULT_CAMERA: MapCamera = { lat: 55.753229, lon: 37.622503, zoom: 4 };

export const CENTRE_ANCHOR = { x: 0.5, y: 0.5 };

export function readGestures({ scroll = true, zoom = true, rotate = true, tilt = true }: MapGestures = {}) {
  return { scroll, zoom, rotate, tilt, isPicture: !(scroll || zoom || rotate || tilt) };
}

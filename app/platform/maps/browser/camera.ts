/*
 * Translates the app's camera and gesture terms into calls on a MapLibre map. Points change from
 * lat/lon objects to lon/lat pairs and back, and zoom levels drop by one on the way in. The
 * functions keep no state of their own: each acts on the map it is given.
 */
import type { Map } from 'maplibre-gl';

import type { CameraMove, MapGestures, MapPoint, VisibleRegion } from '../types';
import { type BrowserMap, toLibraryZoom, toLngLat, toPoint } from './browserMap';

const FIT_DURATION_MS = 700;
/** The same as on the phone. */
const ZOOM_OF_ONE_POINT = 15;
/** On each side, as a fraction of the map's shorter side. */
const FIT_MARGIN = 0.18;

export function moveCamera(map: Map, point: MapPoint, move: CameraMove = {}): void {
  const { zoom = 10, azimuth = 0, tilt = 0, duration = 0 } = move;
  // Callers give seconds and the library takes milliseconds, so 0.5 becomes 500. The default of 0
  // jumps without an animation.
  map.easeTo({
    center: toLngLat(point),
    zoom: toLibraryZoom(zoom),
    bearing: azimuth,
    pitch: tilt,
    duration: duration * 1000,
  });
}

export function fitPoints(
  { library, map }: BrowserMap,
  points: MapPoint[],
  closestZoom = ZOOM_OF_ONE_POINT,
): void {
  // Empty bounds have no corners to fit, so the camera stays where it is.
  if (points.length === 0) return;
  const bounds = new library.LngLatBounds();
  points.forEach((point) => bounds.extend(toLngLat(point)));
  const { clientWidth, clientHeight } = map.getContainer();
  // A map of 400 by 800 pixels gets a padding of 0.18 * 400 = 72. A single point gives bounds
  // without any size, and there `maxZoom` decides the zoom.
  map.fitBounds(bounds, {
    padding: FIT_MARGIN * Math.min(clientWidth, clientHeight),
    maxZoom: toLibraryZoom(closestZoom),
    duration: FIT_DURATION_MS,
  });
}

/**
 * On a turned or tilted map these are the corners of the north-up box around the visible area, not
 * the corners of the screen.
 */
export function getVisibleRegion(map: Map): VisibleRegion {
  const bounds = map.getBounds();
  return {
    bottomLeft: toPoint(bounds.getSouthWest()),
    bottomRight: toPoint(bounds.getSouthEast()),
    topLeft: toPoint(bounds.getNorthWest()),
    topRight: toPoint(bounds.getNorthEast()),
  };
}

export function switchGestures(map: Map, { scroll, zoom, rotate, tilt }: Required<MapGestures>): void {
  const handlers = [
    [map.dragPan, scroll],
    [map.keyboard, scroll && zoom],
    [map.scrollZoom, zoom],
    [map.boxZoom, zoom],
    [map.doubleClickZoom, zoom],
    [map.touchZoomRotate, zoom],
    [map.dragRotate, rotate],
    [map.touchPitch, tilt],
  ] as const;
  handlers.forEach(([handler, isOn]) => (isOn ? handler.enable() : handler.disable()));
  // These two handlers control several gestures.
  for (const handler of [map.touchZoomRotate, map.keyboard]) {
    // Rotation is a part of both handlers, so it is set after they are switched as a whole.
    if (rotate) handler.enableRotation();
    else handler.disableRotation();
  }
  const steepest = tilt ? 60 : 0;
  if (map.getMaxPitch() !== steepest) map.setMaxPitch(steepest);
}

import type { GeoJSONSource, Map as LibraryMap } from 'maplibre-gl';

import type { MapPoint } from '../types';
import { toLngLat } from './browserMap';

export interface Shape {
  points: MapPoint[];
  isClosed: boolean;
  fillColor?: string;
  strokeColor?: string;
  strokeWidth?: number;
  onPress?: () => void;
}

type Pixel = { x: number; y: number };

const SOURCE = 'app-shapes';
/** The touch area of a line, which would otherwise be too thin for a finger. */
const TOUCH_RADIUS_PX = 12;

function getDistanceToSegment({ x, y }: Pixel, from: Pixel, to: Pixel): number {
  const [dx, dy] = [to.x - from.x, to.y - from.y];
  const along = ((x - from.x) * dx + (y - from.y) * dy) / (dx * dx + dy * dy || 1);
  const share = Math.min(1, Math.max(0, along));
  return Math.hypot(from.x + share * dx - x, from.y + share * dy - y);
}

function toFeature({ points, isClosed, fillColor, strokeColor, strokeWidth = 0 }: Shape) {
  const line = points.map(toLngLat);
  return {
    type: 'Feature' as const,
    properties: {
      fill: fillColor ?? 'transparent',
      stroke: strokeColor ?? 'transparent',
      width: strokeWidth,
    },
    geometry: isClosed
      ? { type: 'Polygon' as const, coordinates: [[...line, ...line.slice(0, 1)]] }
      : { type: 'LineString' as const, coordinates: line },
  };
}

/** Performance: all shapes share one GeoJSON source, because hundreds of sources would take seconds. */
export class ShapeLayer {
  private readonly shapes = new Set<Shape>();
  private isUpdateScheduled = false;

  constructor(private readonly map: LibraryMap) {
    // Without `tolerance: 0`, short segments of a trip disappear when the map is zoomed out.
    map.addSource(SOURCE, {
      type: 'geojson',
      tolerance: 0,
      data: { type: 'FeatureCollection', features: [] },
    });
    map.addLayer({
      id: `${SOURCE}-areas`,
      type: 'fill',
      source: SOURCE,
      filter: ['==', ['geometry-type'], 'Polygon'],
      paint: { 'fill-color': ['get', 'fill'] },
    });
    map.addLayer({
      id: `${SOURCE}-lines`,
      type: 'line',
      source: SOURCE,
      layout: { 'line-cap': 'round', 'line-join': 'round' },
      paint: { 'line-color': ['get', 'stroke'], 'line-width': ['get', 'width'] },
    });
  }

  /** Returns a function that removes the shape. */
  add(shape: Shape): () => void {
    this.shapes.add(shape);
    this.scheduleUpdate();
    return () => {
      this.shapes.delete(shape);
      this.scheduleUpdate();
    };
  }

  /** Calls `onPress` of the nearest line in reach. Returns whether there was one. */
  press(pixel: Pixel): boolean {
    let nearest: { distance: number; onPress?: () => void } = { distance: TOUCH_RADIUS_PX };
    for (const { points, onPress } of this.shapes) {
      if (!onPress) continue;
      const pixels = points.map((point) => this.map.project(toLngLat(point)));
      for (let end = 1; end < pixels.length; end += 1) {
        const distance = getDistanceToSegment(pixel, pixels[end - 1]!, pixels[end]!);
        if (distance < nearest.distance) nearest = { distance, onPress };
      }
    }
    nearest.onPress?.();
    return !!nearest.onPress;
  }

  private scheduleUpdate(): void {
    if (this.isUpdateScheduled) return;
    this.isUpdateScheduled = true;
    queueMicrotask(() => {
      this.isUpdateScheduled = false;
      // A removed map has no style.
      if (!this.map.style) return;
      const features = [...this.shapes].filter(({ points }) => points.length > 1).map(toFeature);
      this.map.getSource<GeoJSONSource>(SOURCE)?.setData({ type: 'FeatureCollection', features });
    });
  }
}

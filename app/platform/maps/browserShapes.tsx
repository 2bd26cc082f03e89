/*
 * Draws polygons, circles and lines as GeoJSON sources with fill and line layers. Each shape has
 * its own source. One effect creates the source, empty, together with its layers, and a second one
 * fills in the coordinates, so a shape can move without its layers being rebuilt.
 */
import type { GeoJSONSource, LayerSpecification } from 'maplibre-gl';
import { useEffect, useId, useRef } from 'react';

import { toLngLat, useBrowserMap } from './browserMap';
import type { CircleProps, MapPoint, PolygonProps, PolylineProps } from './types';

const METRES_PER_DEGREE = 111_320;
const CIRCLE_CORNERS = 64;

/**
 * Approximates a circle by a polygon. Degrees of longitude shrink towards the poles, so the cosine
 * widens that side: at latitude 60, a radius of 1113.2 metres is 0.01 degrees of latitude but 0.02
 * of longitude. At a pole the division has no usable result.
 */
function circleCorners({ lat, lon }: MapPoint, radius: number): MapPoint[] {
  const latitudes = radius / METRES_PER_DEGREE;
  const longitudes = latitudes / Math.cos((lat * Math.PI) / 180);
  return Array.from({ length: CIRCLE_CORNERS }, (_, corner) => {
    const angle = (2 * Math.PI * corner) / CIRCLE_CORNERS;
    return { lat: lat + latitudes * Math.sin(angle), lon: lon + longitudes * Math.cos(angle) };
  });
}

type Layer = { type: 'fill' | 'line'; paint: Record<string, string | number> };

/**
 * Arrays are compared as JSON text, because callers build new ones at every render and the effects
 * would otherwise run each time.
 */
function useShape(points: MapPoint[], isClosed: boolean, layers: Layer[], onPress?: () => void) {
  const { map } = useBrowserMap();
  const source = useId();
  const layersKey = JSON.stringify(layers);
  // A GeoJSON ring must end at its first point. `slice` also copes with an empty list, which stays
  // empty.
  const ring = (isClosed ? [...points, ...points.slice(0, 1)] : points).map(toLngLat);
  const dataKey = JSON.stringify(ring);
  // The click listeners read the handler from here, so a new function does not rebuild the layers.
  const latestPress = useRef(onPress);
  useEffect(() => {
    latestPress.current = onPress;
  });

  useEffect(() => {
    map.addSource(source, {
      type: 'geojson',
      data: { type: 'Feature', properties: {}, geometry: { type: 'LineString', coordinates: [] } },
    });
    // The id is made from the source and the layer type, so a shape can have at most one layer of
    // each type.
    const ids = (JSON.parse(layersKey) as Layer[]).map((layer) => {
      const id = `${source}${layer.type}`;
      map.addLayer({ ...layer, id, source } as LayerSpecification);
      map.on('click', id, () => latestPress.current?.());
      return id;
    });
    return () => {
      // The map has dropped its layers when it goes away as a whole.
      if (!map.style) return;
      // Layers go first, because the map refuses to remove a source that a layer still uses.
      ids.forEach((id) => map.removeLayer(id));
      map.removeSource(source);
    };
  }, [layersKey, map, source]);

  // Must come after the effect that adds the source. `layersKey` is a dependency because a change
  // of paint creates the source again without coordinates, and they have to be set once more.
  useEffect(() => {
    const coordinates = JSON.parse(dataKey) as [number, number][];
    map.getSource<GeoJSONSource>(source)?.setData({
      type: 'Feature',
      properties: {},
      geometry: isClosed
        ? { type: 'Polygon', coordinates: [coordinates] }
        : { type: 'LineString', coordinates },
    });
  }, [dataKey, isClosed, layersKey, map, source]);
}

export function Polygon({ points, fillColor, strokeColor, strokeWidth = 0 }: PolygonProps) {
  const fill: Layer = { type: 'fill', paint: { 'fill-color': fillColor ?? 'transparent' } };
  const line: Layer = {
    type: 'line',
    paint: { 'line-color': strokeColor ?? 'transparent', 'line-width': strokeWidth },
  };
  // Without a width there is no line layer at all. When the width changes between zero and more,
  // the layers are rebuilt.
  useShape(points, true, strokeWidth > 0 ? [fill, line] : [fill]);
  return null;
}

export function Circle({ center, radius, ...style }: CircleProps) {
  return <Polygon {...style} points={circleCorners(center, radius)} />;
}

export function Polyline({ points, color, width, onPress }: PolylineProps) {
  useShape(points, false, [{ type: 'line', paint: { 'line-color': color, 'line-width': width } }], onPress);
  return null;
}

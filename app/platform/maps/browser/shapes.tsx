/*
 * Registers polygons, circles and lines with the map's shape layer, and renders no elements
 * itself. `Circle` becomes a `Polygon`, and `Polygon` and `Polyline` both go through `useShape`,
 * whose effect adds the shape and hands back what `add` returns as its cleanup.
 */
import { useEffect, useEffectEvent } from 'react';

import { getCorner } from '../geometry';
import type { CircleProps, PolygonProps, PolylineProps } from '../types';
import { useBrowserMap } from './browserMap';
import type { Shape } from './ShapeLayer';

const CIRCLE_CORNERS = 64;

function useShape({ onPress, ...look }: Shape): void {
  const { shapes } = useBrowserMap();
  // As text, because callers create a new array of points at every render.
  const lookText = JSON.stringify(look);
  // Only gaining or losing a handler registers the shape again. A new function at each render does
  // not, because `press` calls the latest one.
  const isPressable = !!onPress;
  const press = useEffectEvent(() => onPress?.());
  useEffect(
    () =>
      shapes.add({ ...(JSON.parse(lookText) as Shape), onPress: isPressable ? () => press() : undefined }),
    [isPressable, lookText, shapes],
  );
}

export function Polygon(props: PolygonProps) {
  useShape({ ...props, isClosed: true });
  return null;
}

export function Circle({ center, radius, ...style }: CircleProps) {
  const points = Array.from({ length: CIRCLE_CORNERS }, (_, corner) =>
    getCorner(center, radius, corner, CIRCLE_CORNERS),
  );
  return <Polygon {...style} points={points} />;
}

export function Polyline({ points, color, width, onPress }: PolylineProps) {
  useShape({ points, isClosed: false, strokeColor: color, strokeWidth: width, onPress });
  return null;
}

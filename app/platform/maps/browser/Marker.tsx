import { useLayoutEffect, useState } from 'react';
import { createPortal } from 'react-dom';
import type { ImageURISource } from 'react-native';

import { getNearestAngle } from '../geometry';
import { CENTRE_ANCHOR } from '../mapDefaults';
import type { MarkerProps } from '../types';
import { toLngLat, useBrowserMap, useCameraValue } from './browserMap';
import type { MarkerLayer, MarkerPlace } from './MarkerLayer';

/** Markers up to this distance outside the map are rendered, because a part of them may be visible. */
export const MARKER_REACH_PX = 64;

/** Animates the marker to its new point. Returns a cancel function. */
function glide(layer: MarkerLayer, marker: HTMLElement, place: MarkerPlace, duration: number): () => void {
  const to = place.point;
  const from = layer.getPoint(marker) ?? to;
  const startedAt = performance.now();
  let frame = 0;
  const step = () => {
    const share = duration > 0 && from !== to ? Math.min(1, (performance.now() - startedAt) / duration) : 1;
    const point = {
      lat: from.lat + share * (to.lat - from.lat),
      lon: from.lon + share * (to.lon - from.lon),
    };
    layer.place(marker, { ...place, point });
    if (share < 1) frame = requestAnimationFrame(step);
  };
  step();
  return () => cancelAnimationFrame(frame);
}

/** An `img` element, because `Image` of React Native for Web would measure its size during a pan. */
function Picture({ uri, width, height }: ImageURISource) {
  return <img alt="" draggable={false} height={height} src={uri} width={width} />;
}

function ShownMarker({
  point,
  image,
  children,
  anchor = CENTRE_ANCHOR,
  zIndex = 0,
  glideDuration = 0,
  heading,
  turnDuration = 0,
  label,
  onPress,
}: MarkerProps) {
  const { markers } = useBrowserMap();
  const [marker] = useState(() => document.createElement('div'));
  const { lat, lon } = point;
  const isTurning = heading !== undefined;

  useLayoutEffect(() => markers.add(marker), [marker, markers]);
  useLayoutEffect(
    () => glide(markers, marker, { point: { lat, lon }, isTurning }, glideDuration),
    [glideDuration, isTurning, lat, lon, marker, markers],
  );
  useLayoutEffect(() => marker.style.setProperty('z-index', String(zIndex)), [marker, zIndex]);

  const [angle, setAngle] = useState(heading ?? 0);
  const nearestAngle = getNearestAngle(angle, heading ?? 0);
  if (Math.abs(nearestAngle - angle) > 1e-6) setAngle(nearestAngle);

  const style = {
    translate: `${-100 * anchor.x}% ${-100 * anchor.y}%`,
    rotate: `${angle}deg`,
    transformOrigin: `${100 * anchor.x}% ${100 * anchor.y}%`,
    transition: `rotate ${turnDuration}ms linear`,
  };
  const picture = image ? <Picture {...(image as ImageURISource)} /> : children;
  return createPortal(
    onPress ? (
      <button
        aria-label={label}
        className="map-marker"
        style={style}
        type="button"
        onClick={(event) => {
          // A parent of the map may be pressable too.
          event.stopPropagation();
          onPress();
        }}
      >
        {picture}
      </button>
    ) : (
      <div aria-label={label} className="map-marker" role={label ? 'img' : undefined} style={style}>
        {picture}
      </div>
    ),
    marker,
  );
}

/** Markers outside the visible area are not rendered: it saves time, and the Tab key skips them. */
export function Marker(props: MarkerProps) {
  const isInView = useCameraValue((map) => {
    const { x, y } = map.project(toLngLat(props.point));
    const { width, height } = map.transform;
    return (
      x > -MARKER_REACH_PX &&
      y > -MARKER_REACH_PX &&
      x < width + MARKER_REACH_PX &&
      y < height + MARKER_REACH_PX
    );
  });
  return isInView ? <ShownMarker {...props} /> : null;
}

import type { Marker as LibraryMarker } from 'maplibre-gl';
import { useEffect, useLayoutEffect, useState } from 'react';
import { createPortal } from 'react-dom';
import { Image } from 'react-native';

import { getNearestAngle } from '../geometry';
import { CENTRE_ANCHOR } from '../mapDefaults';
import type { MapPoint, MarkerProps } from '../types';
import { toLngLat, useBrowserMap, useCameraValue } from './browserMap';

/** Pixels beyond the map's edge from which a marker may still reach into view. */
export const MARKER_REACH = 64;

/** Gives the function that stops it on the way. */
function glide(marker: LibraryMarker, { lat, lon }: MapPoint, duration: number): () => void {
  const from = marker.getLngLat();
  const startedAt = performance.now();
  let frame = 0;
  const step = () => {
    const share = duration > 0 ? Math.min(1, (performance.now() - startedAt) / duration) : 1;
    marker.setLngLat([from.lng + share * (lon - from.lng), from.lat + share * (lat - from.lat)]);
    if (share < 1) frame = requestAnimationFrame(step);
  };
  step();
  return () => cancelAnimationFrame(frame);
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
  const { library, map } = useBrowserMap();
  const [marker] = useState(() =>
    new library.Marker({
      element: document.createElement('div'),
      anchor: 'top-left',
      subpixelPositioning: true,
    }).setLngLat(toLngLat(point)),
  );
  const { lat, lon } = point;
  const isTurning = heading !== undefined;

  useLayoutEffect(() => {
    marker.addTo(map);
    // The library calls every marker a button with a name of its own.
    ['role', 'aria-label', 'tabindex'].forEach((name) => marker.getElement().removeAttribute(name));
    return () => void marker.remove();
  }, [map, marker]);
  useEffect(() => glide(marker, { lat, lon }, glideDuration), [glideDuration, lat, lon, marker]);
  useLayoutEffect(() => {
    marker.getElement().style.setProperty('z-index', String(zIndex));
    marker.setRotationAlignment(isTurning ? 'map' : 'viewport');
  }, [isTurning, marker, zIndex]);

  const [angle, setAngle] = useState(heading ?? 0);
  const nearestAngle = getNearestAngle(angle, heading ?? 0);
  if (Math.abs(nearestAngle - angle) > 1e-6) setAngle(nearestAngle);

  const style = {
    translate: `${-100 * anchor.x}% ${-100 * anchor.y}%`,
    rotate: `${angle}deg`,
    transformOrigin: `${100 * anchor.x}% ${100 * anchor.y}%`,
    transition: `rotate ${turnDuration}ms linear`,
  };
  const picture = image ? <Image aria-hidden source={image} /> : children;
  return createPortal(
    onPress ? (
      <button
        aria-label={label}
        className="map-marker"
        style={style}
        type="button"
        onClick={(event) => {
          // What holds the map may be pressable, too.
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
    marker.getElement(),
  );
}

/** Outside the view a marker is not in the page: it costs nothing there, and the Tab key passes it by. */
export function Marker(props: MarkerProps) {
  const isInView = useCameraValue((map) => {
    const { x, y } = map.project(toLngLat(props.point));
    const { width, height } = map.transform;
    return x > -MARKER_REACH && y > -MARKER_REACH && x < width + MARKER_REACH && y < height + MARKER_REACH;
  });
  return isInView ? <ShownMarker {...props} /> : null;
}

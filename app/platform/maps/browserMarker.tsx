/*
 * Shows React content in a MapLibre marker. The component creates one element for its whole life,
 * gives it to the library's marker and renders into it through a portal. Separate effects handle
 * position, presence on the map and stacking, so a change of one leaves the others alone.
 */
import { useEffect, useState } from 'react';
import { createPortal } from 'react-dom';
import { Image } from 'react-native';

import { toLngLat, useBrowserMap } from './browserMap';
import type { MarkerProps } from './types';

const CENTRE = { x: 0.5, y: 0.5 };

export function Marker({ point, image, children, anchor = CENTRE, zIndex = 0, onPress }: MarkerProps) {
  const { library, map } = useBrowserMap();
  const [{ element, marker }] = useState(() => {
    const box = document.createElement('div');
    // A marker that does nothing lets presses through to what lies below.
    box.style.pointerEvents = 'none';
    return { element: box, marker: new library.Marker({ element: box, anchor: 'top-left' }) };
  });
  const { lat, lon } = point;

  // Effects run in the order of the code, so the marker has its position before the next effect
  // adds it to the map.
  useEffect(() => {
    marker.setLngLat(toLngLat({ lat, lon }));
  }, [lat, lon, marker]);
  useEffect(() => {
    marker.addTo(map);
    return () => {
      marker.remove();
    };
  }, [map, marker]);
  useEffect(() => {
    marker.getElement().style.zIndex = String(zIndex);
  }, [marker, zIndex]);

  // Percentages refer to the content's own size, so no measuring is needed: an anchor of 0.5 and 1
  // gives -50% and -100%, which puts the bottom centre on the point. The shift is on the inner
  // element because the library sets the transform of the outer one.
  const shift = `translate(${-100 * anchor.x}%, ${-100 * anchor.y}%)`;
  return createPortal(
    <div
      onClick={(event) => {
        // A press on a marker is not one on the map below it.
        event.stopPropagation();
        onPress?.();
      }}
      style={{
        cursor: 'pointer',
        pointerEvents: onPress ? 'auto' : 'none',
        transform: shift,
      }}
    >
      {image ? <Image source={image} /> : children}
    </div>,
    element,
  );
}

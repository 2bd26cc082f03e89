/*
 * Draws the device's position as a dot inside a circle whose radius is the reported accuracy. It
 * is read once after mounting, so the dot does not follow later movement. Until a position is
 * found, nothing is drawn.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { getCurrentPosition } from '../geolocation';
import { Marker } from './browserMarker';
import { Circle } from './browserShapes';
import type { Position } from '../geolocation/types';

/** The owner's position, once the page may know it: the map itself never asks. */
export function UserPosition({ accuracyColor }: { accuracyColor?: string }) {
  const [position, setPosition] = useState<Position>();
  useEffect(() => {
    // Set on unmounting, so that a position which arrives late no longer changes the state.
    let isOver = false;
    const read = async () => {
      const { state } = await navigator.permissions.query({ name: 'geolocation' });
      const found = state === 'granted' ? await getCurrentPosition() : undefined;
      if (!isOver) setPosition(found);
    };
    // If the query or the reading fails, `position` stays undefined and the map simply shows no
    // dot.
    read().catch(() => {});
    return () => {
      isOver = true;
    };
  }, []);

  if (!position) return null;
  const point = { lat: position.latitude, lon: position.longitude };
  return (
    <>
      <Circle center={point} fillColor={accuracyColor} radius={position.accuracy ?? 0} />
      <Marker point={point} zIndex={-1}>
        <View
          style={{
            backgroundColor: '#2F7DF6',
            borderColor: '#FFFFFF',
            borderRadius: 8,
            borderWidth: 2,
            height: 16,
            width: 16,
          }}
        />
      </Marker>
    </>
  );
}

/*
 * Draws the device's position as an accuracy circle and a marker, while the page holds the
 * geolocation permission. One effect copies the permission's state into a flag, and the flag
 * starts or stops the position watch of the other effect. The component renders nothing until both
 * the flag and the first coordinates are there.
 */
import { useEffect, useState } from 'react';

import { Marker } from './Marker';
import { Circle } from './shapes';

/** Follows the position of the device if the page already has the permission. Never asks for it. */
function useGrantedPosition(): GeolocationCoordinates | undefined {
  const [isGranted, setIsGranted] = useState(false);
  const [position, setPosition] = useState<GeolocationCoordinates>();

  useEffect(() => {
    const listening = new AbortController();
    const follow = async () => {
      const permission = await navigator.permissions.query({ name: 'geolocation' });
      const read = () => setIsGranted(permission.state === 'granted');
      // If the component unmounts during the query, the signal is already aborted and no listener
      // is added.
      permission.addEventListener('change', read, { signal: listening.signal });
      read();
    };
    follow().catch(() => {});
    return () => listening.abort();
  }, []);

  useEffect(() => {
    if (!isGranted) return undefined;
    const watch = navigator.geolocation.watchPosition(({ coords }) => setPosition(coords));
    return () => navigator.geolocation.clearWatch(watch);
  }, [isGranted]);

  // The last coordinates stay in the state when the permission is withdrawn, so the flag has to
  // hide them.
  return isGranted ? position : undefined;
}

export function UserPosition({ accuracyColor }: { accuracyColor?: string }) {
  const position = useGrantedPosition();
  if (!position) return null;

  const point = { lat: position.latitude, lon: position.longitude };
  return (
    <>
      <Circle center={point} fillColor={accuracyColor} radius={position.accuracy} />
      <Marker glideDuration={300} point={point} zIndex={-1}>
        <div className="map-own-position" />
      </Marker>
    </>
  );
}

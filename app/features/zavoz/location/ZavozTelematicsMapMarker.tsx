import { useIsFocused } from '@react-navigation/native';
import { type RefObject, useEffect, useRef } from 'react';

import { Marker } from '@/platform/maps';
import type { MapHandle } from '@/platform/maps/types';
import { arrowMarkerImage, arvelMarkerImages } from '@/ui/map/markerImages';

import { useTelematicsLocationQuery } from '../queries';

const CENTRING_DELAY_MS = 100;
const toTheCar = { zoom: 14, azimuth: 0, tilt: 0, duration: 1 };

interface ZavozTelematicsMapMarkerProps {
  mapRef: RefObject<MapHandle | null>;
  unitId: string;
  /** Centres the map after each move of the car. By default, only once. */
  centerOnLocationChange?: boolean;
}

export function ZavozTelematicsMapMarker({
  mapRef,
  unitId,
  centerOnLocationChange = false,
}: ZavozTelematicsMapMarkerProps) {
  const { data: location } = useTelematicsLocationQuery(unitId, {
    enabled: useIsFocused(),
    retryOnMount: true,
  });
  const [lat, lon] = [location?.latitude, location?.longitude];
  const hasCentred = useRef(false);

  useEffect(() => {
    if (lat == null || lon == null || (hasCentred.current && !centerOnLocationChange)) return undefined;
    const timer = setTimeout(() => {
      hasCentred.current = true;
      mapRef.current?.moveCamera({ lat, lon }, toTheCar);
    }, CENTRING_DELAY_MS);
    return () => clearTimeout(timer);
  }, [centerOnLocationChange, lat, lon, mapRef]);

  if (lat == null || lon == null) return null;
  const isMoving = !!location?.speedKm;
  return (
    <Marker
      point={{ lat, lon }}
      image={isMoving ? arrowMarkerImage : arvelMarkerImages.marker}
      glideDuration={250}
      // A parked car has a marker with the brand logo, which must stay upright.
      heading={isMoving ? Number(location.course) || 0 : undefined}
      turnDuration={30}
    />
  );
}

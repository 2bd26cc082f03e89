import { useIsFocused } from '@react-navigation/native';
import { type RefObject, useEffect, useRef } from 'react';

import { Marker } from '@/platform/maps';
import type { MapHandle } from '@/platform/maps/types';
import { arrowMarkerImage, arvelMarkerImages } from '@/ui/map/markerImages';

import { useTelematicsLocationQuery } from '../queries';

const CENTRING_DELAY = 100;
const toTheCar = { zoom: 14, azimuth: 0, tilt: 0, duration: 1 };

interface ZavozTelematicsMapMarkerProps {
  mapRef: RefObject<MapHandle | null>;
  unitId: string;
  /** The camera follows the car; else it goes there only once. */
  centerOnLocationChange?: boolean;
}

/** Where the car was last seen: a disc while it stands, an arrow while it moves. */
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
    }, CENTRING_DELAY);
    return () => clearTimeout(timer);
  }, [centerOnLocationChange, lat, lon, mapRef]);

  if (lat == null || lon == null) return null;
  const isMoving = !!location?.speedKm;
  return (
    <Marker
      point={{ lat, lon }}
      image={isMoving ? arrowMarkerImage : arvelMarkerImages.marker}
      glideDuration={250}
      // The disc bears the brand's mark, which must stay upright.
      heading={isMoving ? Number(location.course) || 0 : undefined}
      turnDuration={30}
    />
  );
}

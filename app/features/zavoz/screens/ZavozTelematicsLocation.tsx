/*
 * Shows a telematics unit on a map and can move the camera to the phone's own position. The unit
 * id comes from the profile query for the route's VIN, so the map is drawn at once, while the
 * marker and the info block follow when the id is known. One map ref serves both the marker and
 * the location button.
 */
import { useRef } from 'react';

import { useRouteParams } from '@/navigation/useAppNavigation';
import { getCurrentPosition, requestLocationPermission } from '@/platform/geolocation';
import type { MapHandle } from '@/platform/maps/types';
import { useLocale } from '@/services/locale/useLocale';
import { DealersNavigation } from '@/ui/map/DealersNavigation';

import { TelematicsThemedLayout } from '../frame/TelematicsThemedLayout';
import { TelematicsTopBar } from '../frame/TelematicsTopBar';
import { ZavozTelematicsLocationInfo } from '../location/ZavozTelematicsLocationInfo';
import { ZavozTelematicsMap } from '../location/ZavozTelematicsMap';
import { ZavozTelematicsMapMarker } from '../location/ZavozTelematicsMapMarker';
import { useTelematicsProfileQuery } from '../queries';

const toTheOwner = { zoom: 15, azimuth: 0, tilt: 0, duration: 0.4 };

export function ZavozTelematicsLocation() {
  const { title } = useLocale().translations.telematics.location;
  const unitId = useTelematicsProfileQuery(useRouteParams('ZavozTelematicsLocation').vin).data?.id;
  const map = useRef<MapHandle>(null);

  // A refused permission ends this quietly. A failed position lookup rejects the promise, which
  // the click handler swallows, so the camera stays where it was.
  const locateOwner = async () => {
    if (!(await requestLocationPermission())) return;
    const { latitude: lat, longitude: lon } = await getCurrentPosition();
    // The screen may have been closed during the two awaits; the ref is null then and the move is
    // skipped.
    map.current?.moveCamera({ lat, lon }, toTheOwner);
  };

  return (
    <TelematicsThemedLayout
      useAnimatedScrollView={false}
      contentContainerStyle={null}
      renderTopBar={<TelematicsTopBar title={title} />}
    >
      <ZavozTelematicsMap ref={map}>
        {unitId && <ZavozTelematicsMapMarker mapRef={map} unitId={unitId} />}
      </ZavozTelematicsMap>
      {!!unitId && <ZavozTelematicsLocationInfo unitId={unitId} />}
      <DealersNavigation onLocationClick={() => void locateOwner().catch(() => undefined)} />
    </TelematicsThemedLayout>
  );
}

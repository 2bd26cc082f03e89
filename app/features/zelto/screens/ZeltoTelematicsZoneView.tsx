/*
 * Shows a single zone from the route params on a map, together with the car's marker. The zone is
 * first converted to the shape that the zone form uses, which both the map and the camera work
 * with.
 */
import { useEffect, useMemo } from 'react';

import { useRouteParams } from '@/navigation/useAppNavigation';
import { HeaderWithBackButton } from '@/ui/kit/headers/HeaderWithBackButton';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';

import { useMapCamera } from '../map/useMapCamera';
import { ZeltoTelematicsMapCarMarker } from '../map/ZeltoTelematicsMapCarMarker';
import { ZeltoTelematicsZoneMap } from '../zones/ZeltoTelematicsZoneMap';
import { getZoneControlDefaultValues, getZonePoints } from '../zones/zoneForm';

export function ZeltoTelematicsZoneView() {
  const zone = useRouteParams('ZeltoTelematicsZoneView');
  // Keeps the same object between renders. A new one each time would run the effect below again
  // and move the camera back after the user has panned the map.
  const shape = useMemo(() => getZoneControlDefaultValues(zone), [zone]);
  const { map, centerMap } = useMapCamera();
  // Moves the camera to the zone's points. A missing point turns into an empty array, which
  // `flatMap` drops, and nothing happens if the map ref is not set.
  useEffect(() => map.current?.fitPoints(getZonePoints(shape).flatMap((point) => point ?? [])), [map, shape]);

  return (
    <FullScreenBackLayout
      useEffectsTheme={false}
      renderTopBar={<HeaderWithBackButton text={zone.name} />}
      testID="ZONE_VIEW"
    >
      <ZeltoTelematicsZoneMap
        ref={map}
        centerMap={centerMap}
        mapChildren={<ZeltoTelematicsMapCarMarker isCarLocationAvailable />}
        shape={shape}
      />
    </FullScreenBackLayout>
  );
}

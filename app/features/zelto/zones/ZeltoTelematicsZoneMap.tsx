/*
 * Draws a zone on a themed map: a marker for each point set so far, and the filled area once the
 * shape has enough points. Which points exist is decided by `getZonePoints`, so a half-finished
 * zone shows just its marker. Remaining map props, such as `onPress`, go to the map itself, while
 * the map actions and `children` lie over it.
 */
import type { ReactNode } from 'react';

import { EFbodyListFenceTypeEnum } from '@/api/telematics/enumerations';
import { Circle, Polygon } from '@/platform/maps';
import type { MapProps } from '@/platform/maps/types';
import { getHexOpacity } from '@/services/utils/colors';
import { MapFrame } from '@/ui/map/MapFrame';
import { MapMarker } from '@/ui/map/MapMarker';
import { ThemedMap } from '@/ui/map/ThemedMap';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import { getZonePoints, type ZoneShape } from './zoneForm';
import type { CenterMap } from '../map/useMapCamera';
import { ZeltoTelematicsMapActions } from '../map/ZeltoTelematicsMapActions';

interface ZeltoTelematicsZoneMapProps extends MapProps {
  shape: ZoneShape;
  centerMap: CenterMap;
  /** Rendered inside the map; `children` are rendered over it. */
  mapChildren?: ReactNode;
}

export function ZeltoTelematicsZoneMap({
  shape,
  centerMap,
  mapChildren,
  children,
  ...mapProps
}: ZeltoTelematicsZoneMapProps) {
  const area = { fillColor: getHexOpacity(useAppTheme().primary400, 30), strokeWidth: 0 };
  // `second` exists only for rectangles, so the polygon and the circle never appear together. The
  // polygon's corners go round the edge: 55.8/37.5 and 55.7/37.6 give 55.8/37.5, 55.8/37.6,
  // 55.7/37.6, 55.7/37.5. In another order its sides would cross.
  const [first, second] = getZonePoints(shape);

  return (
    <MapFrame>
      <ThemedMap testID="ZONE_MAP" {...mapProps}>
        {first && <MapMarker point={first} />}
        {second && <MapMarker point={second} />}
        {first && second && (
          <Polygon
            {...area}
            points={[first, { lat: first.lat, lon: second.lon }, second, { lat: second.lat, lon: first.lon }]}
          />
        )}
        {first && shape.zoneType === EFbodyListFenceTypeEnum.Round && (
          <Circle {...area} center={first} radius={Number(shape.radius)} />
        )}
        {mapChildren}
      </ThemedMap>
      <ZeltoTelematicsMapActions centerMap={centerMap} />
      {children}
    </MapFrame>
  );
}

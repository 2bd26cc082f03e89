/*
 * Draws the car's pin on the map, provided the user may search for the vehicle's location and a
 * position is known.
 */
import { Marker } from '@/platform/maps';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { CHOSEN_MARKER_ANCHOR } from '@/ui/map/mapConstants';
import { IconEnum } from '@/ui/theme/icons';

import { useCarPosition } from './useCarPosition';
import { isGranted } from '../permissions/getIsZAVCommandPermitted';
import { ZeltoPermissionsEnum } from '../permissions/ZeltoPermissionsEnum';
import { useZeltoTelematicsPermissionsQuery } from '../queries';
import { garageTelematicsSharedStyles } from '../widgets/garageTelematicsSharedStyles';

/**
 * Keeps the pin on top where it overlaps markers with a lower `zIndex`.
 */
const ABOVE_ALL = 999;

/** Polls the car's position while `isCarLocationAvailable` is true, else shows the last known one. */
export function ZeltoTelematicsMapCarMarker({
  isCarLocationAvailable,
}: {
  isCarLocationAvailable?: boolean;
}) {
  const { carService } = useLocale().translations;
  const isPermitted = isGranted(
    ZeltoPermissionsEnum.VehicleLocationSearch,
    useZeltoTelematicsPermissionsQuery().data,
  );
  // Without the permission the hook is told not to poll, whatever the parent reports.
  const position = useCarPosition(isCarLocationAvailable && isPermitted);
  // The permission is checked again because the hook can still return the last known position when
  // it isn't polling.
  if (!position || !isPermitted) return null;

  return (
    <Marker anchor={CHOSEN_MARKER_ANCHOR} label={carService.auto} point={position.point} zIndex={ABOVE_ALL}>
      <Typography
        icon={IconEnum.CarPin}
        size={40}
        colorVariant="primary400"
        style={garageTelematicsSharedStyles.mapPinIcon40}
      />
    </Marker>
  );
}

/*
 * Serves a car's geofence zones and accepts destinations sent to the car. A handler reads the VIN
 * from the query or the body, passes it with a function number to requirePermission, and works on
 * the car that comes back. The zone list lives on that car, so changes to it show up in later
 * selects. Checks come before the write, so a refused call leaves the zones and destinations as
 * they were.
 */
import { EFbodyListFenceTypeEnum, EFbodyListStateEnum } from '@/api/telematics/enumerations';
import type { EFinsertDto, EFstateChangeDto } from '@/api/telematics/zeltoGeofenceRecords';
import { ZeltoTelematicsElectronicFenceApi } from '@/api/telematics/ZeltoTelematicsElectronicFenceApi';
import { ZeltoTelematicsVehicleApi } from '@/api/telematics/ZeltoTelematicsVehicleApi';
import type { SendDestinationDto } from '@/api/telematics/zeltoVehicleRecords';

import { ZeltoCode } from '../../../car/platform';
import { readRecord } from '../../findOrRefuse';
import { handlersFor, type RestCall } from '../../routing/handler';
import { refuseWith, requirePermission, succeed } from '../../zeltoReplies';

const MAX_ZONES = 20;
const SEND_DESTINATION = 3011;
const ZONE_CONTROL = 3012;

/**
 * NaN fails both range checks, and the limits themselves are valid: 90 and 180 pass, 90.1 does
 * not.
 */
const isPoint = (lat: unknown, lon: unknown) =>
  typeof lat === 'number' && typeof lon === 'number' && Math.abs(lat) <= 90 && Math.abs(lon) <= 180;

/**
 * A square needs a second corner, while any other fence type needs a radius above zero around its
 * left point.
 */
function isZone(zone: Partial<EFinsertDto>): zone is Omit<EFinsertDto, 'vin'> {
  const hasShape =
    zone.fenceType === EFbodyListFenceTypeEnum.Square
      ? isPoint(zone.rightLat, zone.rightLon)
      : Number(zone.radius) > 0;
  return !!zone.name && isPoint(zone.leftLat, zone.leftLon) && hasShape;
}

function requireZone(call: RestCall) {
  const { vin, id } = readRecord<EFstateChangeDto>(call.body);
  const car = requirePermission(call, vin, ZONE_CONTROL);
  return { car, zone: car.zones.find((zone) => zone.id === id) ?? refuseWith(ZeltoCode.BadParameters) };
}

export const handlers = {
  ...handlersFor(ZeltoTelematicsElectronicFenceApi, {
    zeltoElectronicFenceControllerSelect: (call) => {
      const { zones } = requirePermission(call, call.query.get('vin'), ZONE_CONTROL);
      const [pageNum, pageSize] = [Number(call.query.get('pageNum')), Number(call.query.get('pageSize'))];
      // Number(null) is 0 and unreadable text gives NaN. The negated test refuses both, which
      // pageNum < 1 would not do for NaN.
      if (!(pageNum >= 1 && pageSize >= 1)) refuseWith(ZeltoCode.BadParameters);
      // Page 2 of size 5 takes indexes 5 to 9; a page past the end is empty, while total still
      // counts all the zones.
      const fenceList = zones.slice((pageNum - 1) * pageSize, pageNum * pageSize);
      return succeed({ fenceList, pageInfo: { pageNum, pageSize, total: zones.length } });
    },
    zeltoElectronicFenceControllerInsert: (call) => {
      const { vin, ...zone } = readRecord<EFinsertDto>(call.body);
      const { zones } = requirePermission(call, vin, ZONE_CONTROL);
      if (!isZone(zone)) return refuseWith(ZeltoCode.BadParameters);
      // With 19 zones one more fits; with 20 the call is refused before an id is used up.
      if (zones.length >= MAX_ZONES) refuseWith(ZeltoCode.TooManyZones);
      zones.unshift({ ...zone, id: ++call.world.zelto.lastZoneId, state: EFbodyListStateEnum.Enabled });
      return succeed();
    },
    zeltoElectronicFenceControllerDelete: (call) => {
      const { car, zone } = requireZone(call);
      car.zones = car.zones.filter((other) => other !== zone);
      return succeed();
    },
    zeltoElectronicFenceControllerStateChange: (call) => {
      const { state } = readRecord<EFstateChangeDto>(call.body);
      // Strict comparison refuses the string "1", and the zone is looked up before the state is
      // judged.
      requireZone(call).zone.state = state === 0 || state === 1 ? state : refuseWith(ZeltoCode.BadParameters);
      return succeed();
    },
  }),

  ...handlersFor(ZeltoTelematicsVehicleApi, {
    zeltoVehicleControllerDestinationSend: (call) => {
      const { vin, name = '', address = '', lat, lon } = readRecord<SendDestinationDto>(call.body);
      const { destinations } = requirePermission(call, vin, SEND_DESTINATION);
      if (!isPoint(lat, lon)) refuseWith(ZeltoCode.BadParameters);
      destinations.push({ name, address, lat: lat!, lon: lon! });
      return succeed();
    },
  }),
};

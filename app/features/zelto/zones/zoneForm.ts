import { EFbodyListAlarmTypeEnum, EFbodyListFenceTypeEnum } from '@/api/telematics/enumerations';
import type { EFbodyList, EFinsertDto } from '@/api/telematics/zeltoGeofenceRecords';
import type { MapPoint } from '@/platform/maps/types';
import type { NumberInputValue } from '@/ui/kit/forms/NumberInput';

const { Round, Square } = EFbodyListFenceTypeEnum;

/** The radius in metres. */
export const MIN_RADIUS = 1;
export const MAX_RADIUS = 9999;

export interface ZoneCorners {
  /** Also the centre of a circle. */
  leftTopLat: number | null;
  leftTopLon: number | null;
  rightBottomLat: number | null;
  rightBottomLon: number | null;
}

export interface ZoneShape extends ZoneCorners {
  zoneType: EFbodyListFenceTypeEnum | null;
  radius: NumberInputValue;
}

export interface ZoneFormValues extends ZoneShape {
  name: string;
  notificationType: EFbodyListAlarmTypeEnum | null;
}

/** 0: the centre or the top left corner. 1: the bottom right corner. */
export type ZonePoint = 0 | 1;

export type NewZone = Omit<EFinsertDto, 'vin'>;

export function getZoneControlDefaultValues(zone: Partial<EFbodyList> = {}): ZoneFormValues {
  const isSquare = zone.fenceType === Square;
  return {
    name: zone.name || '',
    radius: zone.radius || MIN_RADIUS,
    zoneType: zone.fenceType ?? null,
    notificationType: zone.alarmType ?? null,
    leftTopLat: zone.leftLat ?? null,
    leftTopLon: zone.leftLon ?? null,
    rightBottomLat: isSquare ? (zone.rightLat ?? null) : null,
    rightBottomLon: isSquare ? (zone.rightLon ?? null) : null,
  };
}

const toPoint = (lat: number | null, lon: number | null) =>
  lat === null || lon === null ? undefined : { lat, lon };

/** The points set so far. A circle has only the first, even if the form still contains a second. */
export const getZonePoints = (shape: ZoneShape): [first?: MapPoint, second?: MapPoint] => [
  toPoint(shape.leftTopLat, shape.leftTopLon),
  shape.zoneType === Square ? toPoint(shape.rightBottomLat, shape.rightBottomLon) : undefined,
];

/** The changes for a tap on the map. Two corners are sorted into the north-western and south-eastern one. */
export function placePoint(
  shape: ZoneShape,
  active: ZonePoint,
  { lat, lon }: MapPoint,
): Partial<ZoneCorners> {
  const other = getZonePoints(shape)[1 - active];
  if (!other)
    return active === 0 ? { leftTopLat: lat, leftTopLon: lon } : { rightBottomLat: lat, rightBottomLon: lon };
  return {
    leftTopLat: Math.max(lat, other.lat),
    leftTopLon: Math.min(lon, other.lon),
    rightBottomLat: Math.min(lat, other.lat),
    rightBottomLon: Math.max(lon, other.lon),
  };
}

/** Undefined while a point is missing. */
export function toNewZone(values: ZoneFormValues): NewZone | undefined {
  const [first, second] = getZonePoints(values);
  if (!first || (values.zoneType === Square && !second)) return undefined;
  return {
    name: values.name,
    // The platform expects a radius for rectangles too, and the hidden field may be empty.
    radius: values.radius || MIN_RADIUS,
    alarmType: values.notificationType ?? EFbodyListAlarmTypeEnum.DriveIn,
    fenceType: values.zoneType ?? Round,
    leftLat: first.lat,
    leftLon: first.lon,
    ...(second && { rightLat: second.lat, rightLon: second.lon }),
  };
}

/** The payload of analytics events about zones. */
export const describeZone = ({ name, fenceType, radius, alarmType }: NewZone) => ({
  fence_name: name,
  fence_type: fenceType,
  fence_scope: radius,
  fence_condition: alarmType,
});

import type { EFbodyListAlarmTypeEnum, EFbodyListFenceTypeEnum, EFbodyListStateEnum } from './enumerations';

interface Geofence {
  name: string;
  fenceType: EFbodyListFenceTypeEnum;
  alarmType: EFbodyListAlarmTypeEnum;
  /** Metres. Only for a circle. */
  radius: number;
  /** The centre of a circle, or the north-west corner of a rectangle. */
  leftLat: number;
  leftLon: number;
  /** The south-east corner of a rectangle. */
  rightLat?: number;
  rightLon?: number;
}

export interface EFbodyList extends Geofence {
  id: number;
  state: EFbodyListStateEnum;
}

export interface GeofencePage {
  fenceList?: EFbodyList[] | null;
  /** The first page is 1. `total` is the number of geofences. */
  pageInfo?: { pageNum: number; pageSize: number; total: number } | null;
}

export interface EFinsertDto extends Geofence {
  vin: string;
}

export interface EFdeleteDto {
  vin: string;
  id: number;
}

export interface EFstateChangeDto extends EFdeleteDto {
  state: EFbodyListStateEnum;
}

import type { EFbodyListAlarmTypeEnum, EFbodyListFenceTypeEnum, EFbodyListStateEnum } from './enumerations';

interface Geofence {
  name: string;
  fenceType: EFbodyListFenceTypeEnum;
  alarmType: EFbodyListAlarmTypeEnum;
  /** In metres, of a round one. */
  radius: number;
  /** The centre of a round one, the north-west corner of a square one. */
  leftLat: number;
  leftLon: number;
  /** The south-east corner of a square one. */
  rightLat?: number;
  rightLon?: number;
}

export interface EFbodyList extends Geofence {
  id: number;
  state: EFbodyListStateEnum;
}

export interface GeofencePage {
  fenceList?: EFbodyList[] | null;
  /** Pages count from 1; `total` is the number of geofences. */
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

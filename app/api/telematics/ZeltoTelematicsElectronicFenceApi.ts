import { defineApi } from '@/api/client/defineApi';
import { json, op, query } from '@/api/client/operation';

import type { ZeltoReply } from './zeltoAccountRecords';
import type { EFdeleteDto, EFinsertDto, EFstateChangeDto, GeofencePage } from './zeltoGeofenceRecords';

/** Geofences of a car. There is no update: delete the geofence and create a new one. */
export class ZeltoTelematicsElectronicFenceApi extends defineApi(
  'ZeltoTelematicsElectronicFenceApi',
  '/telematics',
  {
    zeltoElectronicFenceControllerDelete: op<[eFdeleteDto: EFdeleteDto], ZeltoReply>(
      'POST',
      '/v1/zelto/electronic-fence/delete',
      [json('eFdeleteDto', 'required')],
      'secured',
    ),
    zeltoElectronicFenceControllerInsert: op<[eFinsertDto: EFinsertDto], ZeltoReply>(
      'POST',
      '/v1/zelto/electronic-fence/insert',
      [json('eFinsertDto', 'required')],
      'secured',
    ),
    zeltoElectronicFenceControllerSelect: op<
      [vin: string, pageNum: string | number, pageSize: string | number],
      ZeltoReply<GeofencePage>
    >(
      'GET',
      '/v1/zelto/electronic-fence',
      [query('vin', 'required'), query('pageNum', 'required'), query('pageSize', 'required')],
      'secured',
    ),
    zeltoElectronicFenceControllerStateChange: op<[eFstateChangeDto: EFstateChangeDto], ZeltoReply>(
      'POST',
      '/v1/zelto/electronic-fence/state-change',
      [json('eFstateChangeDto', 'required')],
      'secured',
    ),
  },
) {}

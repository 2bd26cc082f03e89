import { defineApi } from '@/api/client/defineApi';
import { json, op, query } from '@/api/client/operation';

import type { CheckVinZeltoBodyAttributesEnum, SimStateBodySimStateEnum } from './enumerations';
import type { UnbindVehicleDto, ZeltoReply } from './zeltoAccountRecords';
import type {
  AddVehicleUserDto,
  UpdatePermissionsDto,
  ZeltoShareableFeature,
  ZeltoSharedAccess,
} from './zeltoSharingRecords';
import type {
  CheckPasswordDto,
  CheckVinsZeltoResponse,
  SendDestinationDto,
  VehicleBody,
  ZAVEventRecord,
  ZeltoPermission,
  ZeltoTask,
} from './zeltoVehicleRecords';

const ofVehicle = [query('vin', 'required')];

/** The cars of the account and access to them. The native SDK sends commands to the cars. */
export class ZeltoTelematicsVehicleApi extends defineApi('ZeltoTelematicsVehicleApi', '/telematics', {
  zeltoVehicleControllerAddVehicleAuthority: op<[addVehicleUserDto: AddVehicleUserDto], ZeltoReply>(
    'POST',
    '/v1/zelto/vehicle/authority',
    [json('addVehicleUserDto', 'required')],
    'secured',
  ),
  zeltoVehicleControllerChangePrimaryCar: op<[checkVinDto: { vin: string }]>(
    'PATCH',
    '/v1/zelto/vehicle/primary',
    [json('checkVinDto', 'required')],
    'secured',
  ),
  zeltoVehicleControllerCheckPassword: op<[checkPasswordDto: CheckPasswordDto], ZeltoReply<ZeltoTask>>(
    'POST',
    '/v1/zelto/vehicle/check-password',
    [json('checkPasswordDto', 'required')],
    'secured',
  ),
  zeltoVehicleControllerCheckVin: op<
    [vin: string],
    ZeltoReply<{ attributes?: CheckVinZeltoBodyAttributesEnum }>
  >('GET', '/v1/zelto/vehicle/check-vin', ofVehicle, 'secured'),
  zeltoVehicleControllerCheckVins: op<[checkVinsDto: { vins: string[] }], CheckVinsZeltoResponse[]>(
    'POST',
    '/v1/zelto/vehicle/check-vins',
    [json('checkVinsDto', 'required')],
    'secured',
  ),
  zeltoVehicleControllerDestinationSend: op<[sendDestinationDto: SendDestinationDto], ZeltoReply>(
    'POST',
    '/v1/zelto/vehicle/destination/send',
    [json('sendDestinationDto', 'required')],
    'secured',
  ),
  zeltoVehicleControllerEventTrackingSend: op<[eventTrackingSendDto: { data: ZAVEventRecord[] }]>(
    'POST',
    '/v1/zelto/vehicle/event-tracking',
    [json('eventTrackingSendDto', 'required')],
    'secured',
  ),
  zeltoVehicleControllerGetPermissions: op<
    [vin: string],
    ZeltoReply<{ permissionList?: ZeltoPermission[] | null }>
  >('GET', '/v1/zelto/vehicle/permissions', ofVehicle, 'secured'),
  zeltoVehicleControllerGetRemoteControlItems: op<[vin: string], ZeltoReply<ZeltoShareableFeature[]>>(
    'GET',
    '/v1/zelto/vehicle/remote-control/items',
    ofVehicle,
    'secured',
  ),
  zeltoVehicleControllerGetSimState: op<[vin: string], ZeltoReply<{ simState: SimStateBodySimStateEnum }>>(
    'GET',
    '/v1/zelto/vehicle/sim-state',
    ofVehicle,
    'secured',
  ),
  zeltoVehicleControllerGetTask: op<[vin: string], ZeltoTask>(
    'GET',
    '/v1/zelto/vehicle/task',
    ofVehicle,
    'secured',
  ),
  zeltoVehicleControllerGetVehicleAuthority: op<[vin: string], ZeltoReply<ZeltoSharedAccess[]>>(
    'GET',
    '/v1/zelto/vehicle/authority',
    ofVehicle,
    'secured',
  ),
  zeltoVehicleControllerGetVehicles: op<[], ZeltoReply<VehicleBody[]>>(
    'GET',
    '/v1/zelto/vehicle',
    [],
    'secured',
  ),
  zeltoVehicleControllerPermissionsRemove: op<
    [deletePermissionsDto: Pick<ZeltoSharedAccess, 'id'>],
    ZeltoReply | undefined
  >('PATCH', '/v1/zelto/vehicle/permissions/remove', [json('deletePermissionsDto', 'required')], 'secured'),
  zeltoVehicleControllerPermissionsUpdate: op<[updatePermissionsDto: UpdatePermissionsDto], ZeltoReply>(
    'PATCH',
    '/v1/zelto/vehicle/permissions',
    [json('updatePermissionsDto', 'required')],
    'secured',
  ),
  zeltoVehicleControllerUnbindVehicle: op<[unbindVehicleDto: UnbindVehicleDto], ZeltoReply>(
    'POST',
    '/v1/zelto/vehicle/unbind',
    [json('unbindVehicleDto', 'required')],
    'secured',
  ),
}) {}

import { defineApi } from '@/api/client/defineApi';
import { json, op, query } from '@/api/client/operation';

/** For the servers of the platform. The app does not use it. */
export class ZeltoTelematicsServerApi extends defineApi('ZeltoTelematicsServerApi', '/telematics', {
  zeltoServerControllerGetInfoUser: op<[extAccountId: string]>('GET', '/v1/zelto/server/user', [
    query('extAccountId', 'required'),
  ]),
  zeltoServerControllerHandlerMessages: op<[messageDto: Record<string, unknown>]>(
    'POST',
    '/v1/zelto/server/message',
    [json('messageDto', 'required')],
  ),
  zeltoServerControllerUnbindVehicle: op<[serverUnbindVehicleDto: Record<string, unknown>]>(
    'POST',
    '/v1/zelto/server/unbind-vehicle',
    [json('serverUnbindVehicleDto', 'required')],
  ),
}) {}

import { defineApi } from '@/api/client/defineApi';
import { op, query } from '@/api/client/operation';
import type { PagedListResponse } from '@/api/client/responses';

import type {
  ExternalCarDetailResponse,
  ExternalCarResponse,
  ExternalCarsCountResponse,
  MaintenanceInfoDetailResponse,
  MaintenanceInfoResponse,
  ServiceEventResponse,
} from './externalCarRecords';

/**
 * The user's cars in the dealer system. Only in `externalCarsControllerGetById`, `carId` is the id of the
 * dealer system. Both maintenance operations take the car's id in the users service.
 */
export class ExternalCarsApi extends defineApi('ExternalCarsApi', '/users', {
  externalCarsControllerFindManyFromLs: op<
    [take?: number, skip?: number, search?: string],
    PagedListResponse<ExternalCarResponse>
  >('GET', '/v1/external/cars', [query('take'), query('skip'), query('search')], 'secured'),
  externalCarsControllerGetCarsCount: op<[update?: boolean], ExternalCarsCountResponse>(
    'GET',
    '/v1/external/cars/count',
    [query('update')],
    'secured',
  ),
  externalCarsControllerGetById: op<[carId: string | number], ExternalCarDetailResponse>(
    'GET',
    '/v1/external/cars/{carId}',
    [],
    'secured',
  ),
  externalCarsControllerGetMaintenanceInfo: op<
    [take?: number, skip?: number, vin?: string],
    PagedListResponse<MaintenanceInfoResponse>
  >('GET', '/v1/external/cars/maintenance-info', [query('take'), query('skip'), query('vin')], 'secured'),
  externalCarsControllerGetMaintenanceInfoNew: op<[carId: string], MaintenanceInfoResponse[]>(
    'GET',
    '/v1/external/cars/{carId}/maintenance-info',
    [],
    'secured',
  ),
  externalCarsControllerGetMaintenanceInfoDetail: op<
    [carId: string, workorderId: string | number],
    MaintenanceInfoDetailResponse
  >('GET', '/v1/external/cars/{carId}/maintenance-info/{workorderId}', [], 'secured'),
  externalCarsControllerGetServiceEvents: op<
    [take?: number, skip?: number, vin?: string],
    PagedListResponse<ServiceEventResponse>
  >('GET', '/v1/external/cars/service-event', [query('take'), query('skip'), query('vin')], 'secured'),
  externalCarsControllerGenerateReportByVin: op<[vin: string]>(
    'GET',
    '/v1/external/cars/generate/report/{vin}',
    [],
    'secured',
  ),
}) {}

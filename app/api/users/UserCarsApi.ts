/*
 * Declares the requests that create, read, list and rename the user's cars, and those for their
 * road-assistance cards and tasks. Cars are addressed by their id in the users service, except in
 * the lookup by VIN and the optional `vins` filter of the list. Creating declares no response
 * type, so the id of a new car can be obtained through the lookup by VIN.
 */
import { defineApi } from '@/api/client/defineApi';
import { json, op, query } from '@/api/client/operation';
import type { PagedListResponse } from '@/api/client/responses';

import type {
  CreateRoadAssistanceCardDto,
  CreateUserCarDto,
  RoadAssistanceTaskResponse,
  UpdateUserCarDto,
  UserCarResponse,
  VidodCardResponse,
} from './userCarRecords';

/**
 * In each argument tuple the path values come first, and the rest follow the order of the `json`
 * and `query` descriptors. For the road-assistance POST, `id` belongs to `{id}` and the second
 * argument to the JSON body. The two road-assistance reads may yield null or an empty string
 * instead of a record, so a check against null alone is not enough before reading a field.
 */
export class UserCarsApi extends defineApi('UserCarsApi', '/users', {
  /** HTTP error if the user cannot use the concierge service. */
  userCarControllerCheckCardForConcierge: op('GET', '/v1/cars/check/concierge', [], 'secured'),
  userCarControllerCreate: op<[createUserCarDto: CreateUserCarDto]>(
    'POST',
    '/v1/cars',
    [json('createUserCarDto', 'required')],
    'secured',
  ),
  userCarControllerFind: op<[id: string], UserCarResponse>('GET', '/v1/cars/{id}', [], 'secured'),
  userCarControllerFindByVin: op<[vin: string], UserCarResponse>(
    'GET',
    '/v1/cars/by-vin/{vin}',
    [],
    'secured',
  ),
  userCarControllerFindMany: op<
    [pageTake?: number, pageSkip?: number, vins?: string[]],
    PagedListResponse<UserCarResponse>
  >('GET', '/v1/cars', [query('page[take]'), query('page[skip]'), query('vins')], 'secured'),
  userCarControllerFindRoadAssistance: op<[id: string], VidodCardResponse | null | ''>(
    'GET',
    '/v1/cars/{id}/road-assistance',
    [],
    'secured',
  ),
  userCarControllerFindRoadAssistanceTask: op<[id: string], RoadAssistanceTaskResponse | null | ''>(
    'GET',
    '/v1/cars/{id}/road-assistance-task',
    [],
    'secured',
  ),
  /** Requests a first card or a renewal. */
  userCarControllerGenerateRoadAssistanceCard: op<
    [id: string, createRoadAssistanceCardDto: CreateRoadAssistanceCardDto]
  >('POST', '/v1/cars/{id}/road-assistance', [json('createRoadAssistanceCardDto', 'required')], 'secured'),
  userCarControllerUpdate: op<[id: string, updateUserCarDto: UpdateUserCarDto]>(
    'PATCH',
    '/v1/cars/{id}',
    [json('updateUserCarDto', 'required')],
    'secured',
  ),
}) {}

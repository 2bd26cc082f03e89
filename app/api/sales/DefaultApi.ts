/*
 * Describes the requests that buyers can send to the dealer system and the lookups that supply ids
 * for them. The model list for test drives provides the `CarModelId` of a test drive request. The
 * feedback directions form a tree of directions, types and reasons, from which a support request
 * takes `DirectionId`, `TypeId` and, where needed, `ReasonId`. The showcase operations are spread
 * into the same class, so callers use a single group for both.
 */
import { defineApi } from '@/api/client/defineApi';
import { json, op, query } from '@/api/client/operation';

import type {
  CallbackRequest,
  FeedbackDirection,
  RequestResponse,
  SupportRequest,
  TestdriveCarModel,
  TestdriveRequest,
} from './requestRecords';
import { showcaseOperations } from './showcaseOperations';

/**
 * One definition serves each operation below and stays first in its list, because arguments are
 * positional. To leave out the brand, a caller writes `v1CheckInfoValidateVinNumberGet(undefined,
 * vin)`.
 */
const brand = query('brand');

/** Requests of buyers to the dealer system. `brand` is the brand name of the dealer system. */
export class DefaultApi extends defineApi('DefaultApi', '/sales', {
  v1AddRequestCallbackPost: op<[brand?: string, body?: CallbackRequest], RequestResponse>(
    'POST',
    '/v1/AddRequest/Callback',
    [brand, json('body')],
  ),
  v1AddRequestCarEstimatePost: op<[brand?: string, body?: Record<string, unknown>]>(
    'POST',
    '/v1/AddRequest/CarEstimate',
    [brand, json('body')],
  ),
  v1AddRequestCreditPost: op<[brand?: string, body?: Record<string, unknown>]>(
    'POST',
    '/v1/AddRequest/Credit',
    [brand, json('body')],
  ),
  v1AddRequestSupportPost: op<[brand?: string, body?: SupportRequest], RequestResponse>(
    'POST',
    '/v1/AddRequest/Support',
    [brand, json('body')],
  ),
  v1AddRequestTestdrivePost: op<[brand?: string, body?: TestdriveRequest], RequestResponse>(
    'POST',
    '/v1/AddRequest/Testdrive',
    [brand, json('body')],
  ),
  v1CheckInfoValidateVinNumberGet: op<[brand?: string, vin?: string], RequestResponse>(
    'GET',
    '/v1/CheckInfo/ValidateVinNumber',
    [brand, query('vin')],
  ),
  v1GetInfoGetCarModelListForCarEstimateGet: op<[brand?: string]>(
    'GET',
    '/v1/GetInfo/GetCarModelListForCarEstimate',
    [brand],
  ),
  v1GetInfoGetCarModelListForTestdriveGet: op<[brand?: string], TestdriveCarModel[]>(
    'GET',
    '/v1/GetInfo/GetCarModelListForTestdrive',
    [brand],
  ),
  v1GetInfoGetDealersListGet: op<[brand?: string]>('GET', '/v1/GetInfo/GetDealersList', [brand]),
  v1GetInfoGetFeedbackDirectionsGet: op<[brand?: string], FeedbackDirection[]>(
    'GET',
    '/v1/GetInfo/GetFeedbackDirections',
    [brand],
  ),
  v1GetInfoGetPersonalDataConceptGet: op<[brand?: string]>('GET', '/v1/GetInfo/GetPersonalDataConcept', [
    brand,
  ]),
  ...showcaseOperations,
}) {}

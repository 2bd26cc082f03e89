/*
 * Declares the requests that list data policies with the user's acceptance, fetch the HTML of one
 * policy, accept it, and delete that acceptance. The last three take the policy's id in the path,
 * which is the `policyId` of a listed item. Accepting and deleting share one path and differ only
 * in the HTTP method, POST against DELETE.
 */
import { defineApi } from '@/api/client/defineApi';
import { op, query } from '@/api/client/operation';

import type { DataPolicyTypeEnum } from './enumerations';

export interface UserDataPolicyResponse {
  /** Other operations call it `id`. */
  policyId: string;
  type: DataPolicyTypeEnum;
  /** When the user accepted the policy. Empty if not accepted. */
  dateReading?: string | null;
}

export interface DataPolicyResponse {
  /** HTML. */
  data: string;
}

export class PersonalDataPolicyApi extends defineApi('PersonalDataPolicyApi', '/users', {
  dataPolicyControllerFindMany: op<[filterType?: DataPolicyTypeEnum[]], UserDataPolicyResponse[]>(
    'GET',
    '/v1/data-policy',
    [query('filter[type][]')],
    'secured',
  ),
  dataPolicyControllerGetOne: op<[id: string], DataPolicyResponse>(
    'GET',
    '/v1/data-policy/{id}',
    [],
    'secured',
  ),
  /** Accepts the policy. */
  dataPolicyControllerSaveHistory: op<[id: string]>('POST', '/v1/data-policy/{id}', [], 'secured'),
  dataPolicyControllerRemoveHistory: op<[id: string]>('DELETE', '/v1/data-policy/{id}', [], 'secured'),
}) {}

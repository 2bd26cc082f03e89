import { defineApi } from '@/api/client/defineApi';
import { json, op } from '@/api/client/operation';

import type { AppealHistoryResponse, CreateHistoryPointDto } from './appealRecords';

/** The user's ratings of appeals. The appeals themselves are in the dealer system. */
export class AppealsApi extends defineApi('AppealsApi', '/users', {
  /** Newest first. */
  appealControllerGetAppealHistoryPoint: op<[id: string], AppealHistoryResponse[]>(
    'GET',
    '/v1/appeals/{id}/history',
    [],
    'secured',
  ),
  appealControllerAddAppealHistoryPoint: op<[id: string, createHistoryPointDto: CreateHistoryPointDto]>(
    'POST',
    '/v1/appeals/{id}/history',
    [json('createHistoryPointDto', 'required')],
    'secured',
  ),
  appealControllerUpdAppealHistoryPoint: op<[id: string, createHistoryPointDto: CreateHistoryPointDto]>(
    'PATCH',
    '/v1/appeals/{id}/history',
    [json('createHistoryPointDto', 'required')],
    'secured',
  ),
}) {}

import { defineApi } from '@/api/client/defineApi';
import { op, query } from '@/api/client/operation';
import type { PagedListResponse } from '@/api/client/responses';

import type {
  BonusLogResponseEntityEnum,
  BonusLogResponseOperationEnum,
  BonusLogResponseTypeEnum,
} from './enumerations';

export interface BonusLogResponse {
  id: string;
  type: BonusLogResponseTypeEnum;
  operation: BonusLogResponseOperationEnum;
  /** Without a sign; `type` tells whether the points came or went. */
  amount?: number | null;
  description?: string | null;
  createdAt: string;
  /** When these points expire. */
  expiresAt?: string | null;
  entity?: BonusLogResponseEntityEnum | null;
  entityId?: string | null;
}

export interface ExpiringBonusesResponse {
  amount: number;
  date: string;
}

export class BonusesApi extends defineApi('BonusesApi', '/bonuses', {
  /** The balance. */
  bonusControllerCount: op<[], number>('GET', '/v1/count', [], 'secured'),
  /** Points that are about to expire, the next ones first. The service named it so; it has no versions. */
  bonusControllerFindActualVersions: op<[], ExpiringBonusesResponse[]>(
    'GET',
    '/v1/upcoming-expire',
    [],
    'secured',
  ),
  bonusControllerFindMany: op<[pageTake?: number, pageSkip?: number], PagedListResponse<BonusLogResponse>>(
    'GET',
    '/v1/history',
    [query('page[take]'), query('page[skip]')],
    'secured',
  ),
}) {}

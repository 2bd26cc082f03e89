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
  /** Always positive: `type` says whether points were added or removed. */
  amount?: number | null;
  description?: string | null;
  createdAt: string;
  expiresAt?: string | null;
  entity?: BonusLogResponseEntityEnum | null;
  entityId?: string | null;
}

export interface ExpiringBonusesResponse {
  amount: number;
  date: string;
}

export class BonusesApi extends defineApi('BonusesApi', '/bonuses', {
  bonusControllerCount: op<[], number>('GET', '/v1/count', [], 'secured'),
  /** Points that expire soon, sorted by date. "Versions" is only part of the name in the service. */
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

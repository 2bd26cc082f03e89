import { defineApi } from '@/api/client/defineApi';
import { op, query } from '@/api/client/operation';
import type { PagedListResponse } from '@/api/client/responses';

import type { VersionResponse } from './carRecords';

/** Versions of car models by the ids of the dealer system. */
export class VersionsApi extends defineApi('VersionsApi', '/content', {
  versionControllerFindMany: op<
    [pageTake?: number, pageSkip?: number, filterLsId?: string, filterModelLsId?: string],
    PagedListResponse<VersionResponse>
  >(
    'GET',
    '/v1/versions',
    [query('page[take]'), query('page[skip]'), query('filter[lsId]'), query('filter[modelLsId]')],
    'secured',
  ),
}) {}

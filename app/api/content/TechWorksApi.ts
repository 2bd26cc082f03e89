/*
 * Describes the paged list of maintenance works, whose records name the closed sections of the app
 * and the texts that go with them.
 */
import { defineApi } from '@/api/client/defineApi';
import { op, query } from '@/api/client/operation';
import type { PagedListResponse } from '@/api/client/responses';

import type { TechWorkResponse } from './techWorkRecords';

export class TechWorksApi extends defineApi('TechWorksApi', '/content', {
  techWorkControllerFindMany: op<[pageTake?: number, pageSkip?: number], PagedListResponse<TechWorkResponse>>(
    'GET',
    '/v1/tech-works',
    [query('page[take]'), query('page[skip]')],
  ),
}) {}

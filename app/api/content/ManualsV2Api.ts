import { defineApi } from '@/api/client/defineApi';
import { op, query } from '@/api/client/operation';
import type { PagedListResponse } from '@/api/client/responses';

import type { ManualResponse, ManualSectionResponse } from './documentRecords';

/** A single section is read with `ManualsApi`. The ids are the same. */
export class ManualsV2Api extends defineApi('ManualsV2Api', '/content', {
  manualV2ControllerFindMany: op<
    [filterModelId?: string | number, pageTake?: number, pageSkip?: number],
    PagedListResponse<ManualResponse>
  >('GET', '/v2/manuals', [query('filter[modelId]'), query('page[take]'), query('page[skip]')]),
  manualV2ControllerFindManySections: op<
    [
      id: string,
      filterTitle?: string,
      filterIsParent?: boolean,
      filterParentId?: string,
      pageTake?: number,
      pageSkip?: number,
    ],
    PagedListResponse<ManualSectionResponse>
  >('GET', '/v2/manuals/{id}/sections', [
    query('filter[title]'),
    query('filter[isParent]'),
    query('filter[parentId]'),
    query('page[take]'),
    query('page[skip]'),
  ]),
}) {}

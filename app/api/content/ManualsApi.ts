/*
 * Describes the v1 endpoints for manuals: a paged list, the sections of one manual, and a single
 * section with its details.
 */
import { defineApi } from '@/api/client/defineApi';
import { op, query } from '@/api/client/operation';
import type { PagedListResponse } from '@/api/client/responses';

import type { ManualResponse, ManualSectionDetailResponse, ManualSectionResponse } from './documentRecords';

/**
 * Path ids come first in the tuple, then the query values in list order. For sections, `('7',
 * undefined, true)` means manual 7 with `filter[isParent]` true and no title filter. Skipped
 * optional arguments need an explicit `undefined`.
 */
export class ManualsApi extends defineApi('ManualsApi', '/content', {
  manualControllerFindMany: op<
    [filterModelId?: string | number, pageTake?: number, pageSkip?: number],
    PagedListResponse<ManualResponse>
  >('GET', '/v1/manuals', [query('filter[modelId]'), query('page[take]'), query('page[skip]')]),
  manualControllerFindManySections: op<
    [
      id: string,
      filterTitle?: string,
      filterIsParent?: boolean,
      filterParentId?: string,
      pageTake?: number,
      pageSkip?: number,
    ],
    PagedListResponse<ManualSectionResponse>
  >('GET', '/v1/manuals/{id}/sections', [
    query('filter[title]'),
    query('filter[isParent]'),
    query('filter[parentId]'),
    query('page[take]'),
    query('page[skip]'),
  ]),
  manualControllerFindSection: op<[id: string, sectionId: string], ManualSectionDetailResponse>(
    'GET',
    '/v1/manuals/{id}/sections/{sectionId}',
  ),
}) {}

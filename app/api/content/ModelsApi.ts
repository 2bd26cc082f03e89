/*
 * Describes one paged list of car models, which can be narrowed by brands and by whether a manual
 * exists.
 */
import { defineApi } from '@/api/client/defineApi';
import { op, query } from '@/api/client/operation';
import type { PagedListResponse } from '@/api/client/responses';

import type { ModelResponse } from './carRecords';

/**
 * `filterBrands` takes an array, as its key ends in `[]`; `filterIsManualHas` is a single boolean.
 */
export class ModelsApi extends defineApi('ModelsApi', '/content', {
  modelControllerFindMany: op<
    [pageTake?: number, pageSkip?: number, filterBrands?: string[], filterIsManualHas?: boolean],
    PagedListResponse<ModelResponse>
  >('GET', '/v1/models', [
    query('page[take]'),
    query('page[skip]'),
    query('filter[brands][]'),
    query('filter[isManualHas]'),
  ]),
}) {}

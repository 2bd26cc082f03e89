/*
 * Describes one secured, paged request for car pictures, filtered by model, version, color, tag or
 * brand. The argument tuple and the query list have the same order and must be changed together.
 */
import { defineApi } from '@/api/client/defineApi';
import { op, query } from '@/api/client/operation';
import type { PagedListResponse } from '@/api/client/responses';

import type { CarImageResponse } from './carRecords';

/**
 * Ids may be numbers or strings. Since 0 is meaningful as a version, check for undefined and not
 * for a falsy value.
 */
type DealerSystemIds = (string | number)[];

/** Pictures of cars by the ids of the dealer system. */
export class CarImagesApi extends defineApi('CarImagesApi', '/content', {
  carImageControllerFindMany: op<
    [
      pageTake?: number,
      pageSkip?: number,
      filterModels?: DealerSystemIds,
      /** 0 returns the pictures that fit all versions. */
      filterVersions?: DealerSystemIds,
      filterColors?: DealerSystemIds,
      filterTags?: string[],
      filterBrands?: DealerSystemIds,
      sortOrder?: string,
      sortField?: string,
    ],
    PagedListResponse<CarImageResponse>
  >(
    'GET',
    '/v1/car-images',
    [
      query('page[take]'),
      query('page[skip]'),
      query('filter[models][]'),
      query('filter[versions][]'),
      query('filter[colors][]'),
      query('filter[tags][]'),
      query('filter[brands][]'),
      query('sort[order]'),
      query('sort[field]'),
    ],
    'secured',
  ),
}) {}

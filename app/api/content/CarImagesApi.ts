import { defineApi } from '@/api/client/defineApi';
import { op, query } from '@/api/client/operation';
import type { PagedListResponse } from '@/api/client/responses';

import type { CarImageResponse } from './carRecords';

type DealerSystemIds = (string | number)[];

/** Pictures of cars, found by the dealer system's ids. */
export class CarImagesApi extends defineApi('CarImagesApi', '/content', {
  carImageControllerFindMany: op<
    [
      pageTake?: number,
      pageSkip?: number,
      filterModels?: DealerSystemIds,
      /** 0 finds the pictures that suit every version. */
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

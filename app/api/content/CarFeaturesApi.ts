import { defineApi } from '@/api/client/defineApi';
import type { FormFile } from '@/api/client/formFields';
import { form, op, query } from '@/api/client/operation';
import type { PagedListResponse } from '@/api/client/responses';

import type { CarFeatureResponse } from './carRecords';
import type { CarFeatureControllerFindManySortSortEnum as Sorting } from './enumerations';

/** "Garage" ids are those of the dealer system, "stock" ids those of the stock service (new cars). */
export class CarFeaturesApi extends defineApi('CarFeaturesApi', '/content', {
  carFeatureControllerFind: op<[id: string], CarFeatureResponse>('GET', '/v1/car-features/{id}'),
  carFeatureControllerFindMany: op<
    [
      pageTake?: number,
      pageSkip?: number,
      sortSort?: Sorting,
      sortCreatedAt?: Sorting,
      filterModelGarageIds?: string[],
      filterModelStockIds?: string[],
      filterVersionGarageIds?: string[],
      filterVersionStockIds?: string[],
    ],
    PagedListResponse<CarFeatureResponse>
  >('GET', '/v1/car-features', [
    query('page[take]'),
    query('page[skip]'),
    query('sort[sort]'),
    query('sort[createdAt]'),
    query('filter[modelGarageIds][]'),
    query('filter[modelStockIds][]'),
    query('filter[versionGarageIds][]'),
    query('filter[versionStockIds][]'),
  ]),
  carFeatureControllerImport: op<[file: FormFile]>(
    'POST',
    '/v1/car-features/import',
    [form('file', 'required')],
    'secured',
  ),
}) {}

import { defineApi } from '@/api/client/defineApi';
import { op, query } from '@/api/client/operation';
import type { PagedListResponse } from '@/api/client/responses';

import type {
  MaintenanceRegulationResponse,
  MaintenanceRegulationSet,
  MaintenanceRegulationSetSummary,
} from './carRecords';

export class CarMaintenanceRegulationApi extends defineApi('CarMaintenanceRegulationApi', '/content', {
  /** `id` is the id of an entry in `regulations` of a set. */
  maintenanceRegulationControllerFind: op<[id: string], MaintenanceRegulationResponse>(
    'GET',
    '/v1/maintenance-regulation/detail/{id}',
  ),
  /** Pass one of the ids. `filterCarId` is the id of a car in the users service. */
  maintenanceRegulationControllerFindSet: op<
    [filterCarId?: string, filterRegulationSetId?: string],
    MaintenanceRegulationSet
  >('GET', '/v1/maintenance-regulation/get-set', [query('filter[carId]'), query('filter[regulationSetId]')]),
  maintenanceRegulationControllerFindSets: op<
    [pageTake?: number, pageSkip?: number],
    PagedListResponse<MaintenanceRegulationSetSummary>
  >('GET', '/v1/maintenance-regulation/sets', [query('page[take]'), query('page[skip]')]),
}) {}

import { defineApi } from '@/api/client/defineApi';
import { json, op, query } from '@/api/client/operation';
import type { PagedListResponse } from '@/api/client/responses';

import type { ContestApplicationBody, ContestResponse, ContestVictoryResponse } from './contestRecords';
import type { ContestControllerFindManySortDateStartEnum } from './enumerations';

const list = [query('page[take]'), query('page[skip]'), query('filter[fromDate]'), query('sort[dateStart]')];

export class ContestsApi extends defineApi('ContestsApi', '/users', {
  contestControllerFindMany: op<
    [
      pageTake?: number,
      pageSkip?: number,
      filterFromDate?: Date | string,
      sortDateStart?: ContestControllerFindManySortDateStartEnum,
    ],
    PagedListResponse<ContestResponse>
  >('GET', '/v1/contest', list, 'secured'),
  contestControllerFindManyVictories: op<
    [
      pageTake?: number,
      pageSkip?: number,
      filterFromDate?: Date | string,
      sortDateStart?: ContestControllerFindManySortDateStartEnum,
    ],
    PagedListResponse<ContestVictoryResponse>
  >('GET', '/v1/contest/profile/victories', list, 'secured'),
  contestControllerFind: op<[id: string], ContestResponse>('GET', '/v1/contest/{id}', [], 'secured'),
  contestControllerSaveContestApplication: op<[id: string, contestApplicationBody: ContestApplicationBody]>(
    'POST',
    '/v1/contest/{id}/save-application',
    [json('contestApplicationBody', 'required')],
    'secured',
  ),
}) {}

/*
 * Declares the requests for following background jobs: finding them by status, type or car, paging
 * through the log of one, stopping it and sending a report about a log entry. The `id` of a job
 * record is the path argument of the requests about that job. Progress can be read from the
 * counters in the job record, while the separate count request declares no response type.
 */
import { defineApi } from '@/api/client/defineApi';
import { json, op, query } from '@/api/client/operation';
import type { PagedListResponse } from '@/api/client/responses';

import type { UserJobLogStatusEnum, UserJobStatusEnum, UserJobTypeEnum } from './enumerations';
import type {
  JobLogReportDto,
  UserJobCheckItemResponse,
  UserJobCheckItemsDto,
  UserJobLogResponse,
  UserJobResponse,
} from './jobRecords';

/**
 * The order of each tuple must match the descriptors. For the logs, `id` belongs to the path and
 * the four optional arguments pair with the four query keys in turn. `filterStatuses` takes
 * several values, and its key ends in `[]`; `filterType` and `filterStatus` of the job list take
 * one value each.
 */
export class UserJobsApi extends defineApi('UserJobsApi', '/users', {
  /** Jobs that contain at least one of these cars. */
  userJobControllerCheckItems: op<[userJobCheckItemsDto: UserJobCheckItemsDto], UserJobCheckItemResponse[]>(
    'PATCH',
    '/v1/jobs/check-items',
    [json('userJobCheckItemsDto', 'required')],
    'secured',
  ),
  userJobControllerFind: op<[id: string], UserJobResponse>('GET', '/v1/jobs/{id}', [], 'secured'),
  userJobControllerFindCountCompleted: op<[id: string]>(
    'GET',
    '/v1/jobs/{id}/count-completed',
    [],
    'secured',
  ),
  userJobControllerFindMany: op<
    [pageTake?: number, pageSkip?: number, filterType?: UserJobTypeEnum, filterStatus?: UserJobStatusEnum],
    PagedListResponse<UserJobResponse>
  >(
    'GET',
    '/v1/jobs',
    [query('page[take]'), query('page[skip]'), query('filter[type]'), query('filter[status]')],
    'secured',
  ),
  userJobControllerFindManyLogs: op<
    [
      id: string,
      pageTake?: number,
      pageSkip?: number,
      filterLog?: string,
      filterStatuses?: UserJobLogStatusEnum[],
    ],
    PagedListResponse<UserJobLogResponse>
  >(
    'GET',
    '/v1/jobs/{id}/logs',
    [query('page[take]'), query('page[skip]'), query('filter[log]'), query('filter[statuses][]')],
    'secured',
  ),
  userJobControllerSendReportLog: op<[id: string, jobLogReportDto: JobLogReportDto]>(
    'POST',
    '/v1/jobs/{id}/send-report',
    [json('jobLogReportDto', 'required')],
    'secured',
  ),
  userJobControllerStopJob: op<[id: string]>('POST', '/v1/jobs/{id}/stop', [], 'secured'),
}) {}

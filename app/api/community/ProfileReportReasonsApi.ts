/*
 * Describes the paged v1 request for the reasons a profile can be reported for. The `id` of a
 * returned reason is what `CommunityProfileReportDto` sends as `reasonId`.
 */
import { defineApi } from '@/api/client/defineApi';
import { op, query } from '@/api/client/operation';
import type { PagedListResponse } from '@/api/client/responses';

import type { CommunityProfileReportReasonResponse } from './userRecords';

export class ProfileReportReasonsApi extends defineApi('ProfileReportReasonsApi', '/community', {
  communityProfileReportReasonControllerFindMany: op<
    [pageTake?: number, pageSkip?: number],
    PagedListResponse<CommunityProfileReportReasonResponse>
  >('GET', '/v1/user-report-reasons', [query('page[take]'), query('page[skip]')], 'secured'),
}) {}

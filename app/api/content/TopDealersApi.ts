/*
 * Describes the paged lists of top dealers, grouped by period and optionally narrowed to one brand
 * or by the `isLast` flag.
 */
import { defineApi } from '@/api/client/defineApi';
import { op, query } from '@/api/client/operation';
import type { PagedListResponse } from '@/api/client/responses';

export interface TopDealerResponse {
  id: string;
  name: string;
  city: string;
  website?: string | null;
}

/**
 * One period with its dealers. The dates are strings, so parse them before doing date arithmetic.
 */
export interface TopDealersPeriodResponse {
  /** In upper or lower case. */
  brand?: string | null;
  dateFrom: string;
  dateUntil: string;
  /**
   * Can be null or absent as well as empty.
   */
  dealers?: TopDealerResponse[] | null;
}

export class TopDealersApi extends defineApi('TopDealersApi', '/content', {
  topDealersListControllerFindMany: op<
    [pageTake?: number, pageSkip?: number, filterIsLast?: boolean, filterBrand?: string],
    PagedListResponse<TopDealersPeriodResponse>
  >('GET', '/v2/top-dealers', [
    query('page[take]'),
    query('page[skip]'),
    query('filter[isLast]'),
    query('filter[brand]'),
  ]),
}) {}

/*
 * Describes two paged v3 requests: a search over users and posts, and the list of default
 * backgrounds. The search text and type are required, so they lead the argument tuple, although
 * the page fields lead the query list.
 */
import { defineApi } from '@/api/client/defineApi';
import { op, query } from '@/api/client/operation';
import type { PagedListResponse } from '@/api/client/responses';

import type { CommunityV3ControllerFindFilterTypeEnum } from './enumerations';
import type { CommunityBackground } from './mediaRecords';
import type { PaginateCommunityFindResponseDataInner } from './postRecords';

/**
 * Both operations use these fields, in the order of `pageTake` and `pageSkip`.
 */
const page = [query('page[take]'), query('page[skip]')];

/** Search, and predefined header pictures for profiles. */
export class CommunityV3Api extends defineApi('CommunityV3Api', '/community', {
  communityV3ControllerFind: op<
    [
      filterStr: string,
      filterType: CommunityV3ControllerFindFilterTypeEnum,
      pageTake?: number,
      pageSkip?: number,
    ],
    PagedListResponse<PaginateCommunityFindResponseDataInner>
  >(
    'GET',
    '/v3/find',
    [...page, query('filter[str]', 'required'), query('filter[type]', 'required')],
    'secured',
  ),
  communityV3ControllerGetDefaultBackgrounds: op<
    [pageTake?: number, pageSkip?: number],
    PagedListResponse<CommunityBackground>
  >('GET', '/v3/default-backgrounds', page, 'secured'),
}) {}

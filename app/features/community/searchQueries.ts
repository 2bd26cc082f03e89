import { useInfiniteQuery } from '@tanstack/react-query';

import type { PagedListResponse } from '@/api/client/responses';
import type { CommunityControllerFindFilterTypeEnum } from '@/api/community/enumerations';
import type { PaginateCommunityFindResponseDataInner } from '@/api/community/postRecords';
import { CommunityV3Api } from '@/services/backend/registry/community';
import { pagesOf } from '@/services/query/pagesOf';
import type { PagedQueryOverrides } from '@/services/query/queryOverrides';

import { getBaseCommunityPostsQueryKey } from './postQueries';

const RESULTS_PAGE = 10;

/** Without a text, the beginning of the keys of all searches in that scope. */
export const getCommunitySearchQueryKey = (scope: CommunityControllerFindFilterTypeEnum, text?: string) =>
  ['community', 'search', scope, ...(text === undefined ? [] : [text])] as const;

/** Posts wherever they are listed, but for those in a member's profile. */
export const getAllPostsQueryKeys = () => [
  getBaseCommunityPostsQueryKey(),
  getCommunitySearchQueryKey('post'),
];

export const useCommunitySearch = (
  text: string,
  scope: CommunityControllerFindFilterTypeEnum,
  options?: PagedQueryOverrides<PagedListResponse<PaginateCommunityFindResponseDataInner>>,
) =>
  useInfiniteQuery({
    queryKey: getCommunitySearchQueryKey(scope, text),
    ...pagesOf((skip) => CommunityV3Api.communityV3ControllerFind(text, scope, RESULTS_PAGE, skip)),
    // The service needs a text.
    enabled: text !== '',
    ...options,
  });

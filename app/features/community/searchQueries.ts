import { useInfiniteQuery } from '@tanstack/react-query';

import type { PagedListResponse } from '@/api/client/responses';
import type { CommunityControllerFindFilterTypeEnum } from '@/api/community/enumerations';
import type { PaginateCommunityFindResponseDataInner } from '@/api/community/postRecords';
import { CommunityV3Api } from '@/services/backend/registry/community';
import { pagesOf } from '@/services/query/pagesOf';
import type { PagedQueryOverrides } from '@/services/query/queryOverrides';

import { getBaseCommunityPostsQueryKey } from './postQueries';

const RESULTS_PAGE = 10;

/** Without a text: the prefix of all search keys of this scope. */
export const getCommunitySearchQueryKey = (scope: CommunityControllerFindFilterTypeEnum, text?: string) =>
  ['community', 'search', scope, ...(text === undefined ? [] : [text])] as const;

/** All queries with posts, except the posts in member profiles. */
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
    // The backend rejects an empty text.
    enabled: text !== '',
    ...options,
  });

import type { PagedListResponse } from '@/api/client/responses';
import { defaultGetNextPageParam } from '@/services/utils/paging';

import { readPage } from './responses';

/** Options of `useInfiniteQuery`, except the key, for a list that is paged by `skip` and `take`. */
export const pagesOf = <Page extends PagedListResponse<unknown>>(
  request: (skip: number) => Promise<{ data: Page }>,
) => ({
  queryFn: async ({ pageParam }: { pageParam: number }): Promise<Page> => readPage(await request(pageParam)),
  initialPageParam: 0,
  // An empty page ends the list even if `count` is higher, or the same page would be requested forever.
  getNextPageParam: (page: Page) => (page.data.length ? defaultGetNextPageParam(page) : undefined),
});

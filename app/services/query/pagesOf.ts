import type { PagedListResponse } from '@/api/client/responses';
import { defaultGetNextPageParam } from '@/services/utils/paging';

import { readPage } from './responses';

/** All that `useInfiniteQuery` needs beside its key, for a list that is paged by `skip` and `take`. */
export const pagesOf = <Page extends PagedListResponse<unknown>>(
  request: (skip: number) => Promise<{ data: Page }>,
) => ({
  queryFn: async ({ pageParam }: { pageParam: number }): Promise<Page> => readPage(await request(pageParam)),
  initialPageParam: 0,
  // An empty page ends the list whatever its count says: else the same page would be asked for without end.
  getNextPageParam: (page: Page) => (page.data.length ? defaultGetNextPageParam(page) : undefined),
});

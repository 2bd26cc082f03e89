import type { QueryClient, QueryFilters } from '@tanstack/react-query';

import { type CachedPages, changePagedItems } from '@/services/query/changePagedItems';

/** Merges the result of `patch` into each item of all matching paged queries. */
export function setOptimisticPaginatedQueryData<Item>(
  client: QueryClient,
  entries: QueryFilters,
  patch: (item: Item) => Partial<Item> | undefined,
): void {
  client.setQueriesData<CachedPages<Item>>(
    entries,
    changePagedItems((items) => items.map((item) => ({ ...item, ...patch(item) }))),
  );
}

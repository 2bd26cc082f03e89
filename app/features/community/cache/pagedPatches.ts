import type { QueryClient, QueryFilters } from '@tanstack/react-query';

import { type CachedPages, changePagedItems } from '@/services/query/changePagedItems';

/** Lays what `patch` gives over every item of the paged entries that match. */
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

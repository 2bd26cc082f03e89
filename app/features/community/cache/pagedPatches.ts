import type { InfiniteData, QueryClient, QueryFilters } from '@tanstack/react-query';

import { notificationKeysEnum } from '@/features/support/notifications/bellQueries';

type Pages<Item> = InfiniteData<{ data: Item[] }>;

const changeItems =
  <Item>(change: (items: Item[]) => Item[]) =>
  (entry?: Pages<Item>) =>
    entry && { ...entry, pages: entry.pages.map((page) => ({ ...page, data: change(page.data) })) };

/** Lays what `patch` gives over every item of the paged entries that match. */
export function setOptimisticPaginatedQueryData<Item>(
  client: QueryClient,
  entries: QueryFilters,
  patch: (item: Item) => Partial<Item> | undefined,
): void {
  client.setQueriesData<Pages<Item>>(
    entries,
    changeItems((items) => items.map((item) => ({ ...item, ...patch(item) }))),
  );
}

/** Keeps in the notification list of exactly this filter only what `isKept`. */
export function filterOptimisticNotificationsInPagination<Item>(
  client: QueryClient,
  filter: object,
  isKept: (notification: Item) => boolean,
): void {
  client.setQueryData<Pages<Item>>(
    [notificationKeysEnum.notificationsAll, filter],
    changeItems((items) => items.filter(isKept)),
  );
}

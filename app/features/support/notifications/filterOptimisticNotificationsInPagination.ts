import type { QueryClient } from '@tanstack/react-query';

import { type CachedPages, changePagedItems } from '@/services/query/changePagedItems';

import { notificationKeysEnum } from './bellQueries';

/** Removes notifications from the cached list with exactly this filter, unless `isKept` returns true. */
export function filterOptimisticNotificationsInPagination<Item>(
  client: QueryClient,
  filter: object,
  isKept: (notification: Item) => boolean,
): void {
  client.setQueryData<CachedPages<Item>>(
    [notificationKeysEnum.notificationsAll, filter],
    changePagedItems((items) => items.filter(isKept)),
  );
}

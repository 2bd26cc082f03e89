import type { InfiniteData } from '@tanstack/react-query';

export type CachedPages<Item> = InfiniteData<{ data: Item[] }>;

/** Updater for `setQueryData`: changes the items of each page of an infinite query, if it is cached. */
export const changePagedItems =
  <Item>(change: (items: Item[]) => Item[]) =>
  (entry?: CachedPages<Item>) =>
    entry && { ...entry, pages: entry.pages.map((page) => ({ ...page, data: change(page.data) })) };

import type { InfiniteData } from '@tanstack/react-query';

export type CachedPages<Item> = InfiniteData<{ data: Item[] }>;

/** Changes the items of each page of a cached list; a list that is not cached stays so. */
export const changePagedItems =
  <Item>(change: (items: Item[]) => Item[]) =>
  (entry?: CachedPages<Item>) =>
    entry && { ...entry, pages: entry.pages.map((page) => ({ ...page, data: change(page.data) })) };

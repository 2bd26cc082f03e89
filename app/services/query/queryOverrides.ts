import type { InfiniteData, QueryKey, UseInfiniteQueryOptions, UseQueryOptions } from '@tanstack/react-query';

/** What the caller of a query hook lays over the hook's own options. */
export type QueryOverrides<Data, Selected = Data> = Partial<UseQueryOptions<Data, Error, Selected>>;

/** The same for a hook that joins the caller's `enabled` to a condition of its own. */
export type GatedQueryOverrides<Data, Selected = Data> = Omit<QueryOverrides<Data, Selected>, 'enabled'> & {
  enabled?: boolean;
};

/** The same for a query whose pages are counted by `skip`. */
export type PagedQueryOverrides<Page> = Partial<
  Omit<UseInfiniteQueryOptions<Page, Error, InfiniteData<Page>, QueryKey, number>, 'enabled'>
> & { enabled?: boolean };

import type { InfiniteData, QueryKey, UseInfiniteQueryOptions, UseQueryOptions } from '@tanstack/react-query';

/** Options that the caller of a query hook can override. */
export type QueryOverrides<Data, Selected = Data> = Partial<UseQueryOptions<Data, Error, Selected>>;

/** The same for a hook that combines the caller's `enabled` with its own condition. */
export type GatedQueryOverrides<Data, Selected = Data> = Omit<QueryOverrides<Data, Selected>, 'enabled'> & {
  enabled?: boolean;
};

/** The same for an infinite query that is paged by `skip`. */
export type PagedQueryOverrides<Page> = Partial<
  Omit<UseInfiniteQueryOptions<Page, Error, InfiniteData<Page>, QueryKey, number>, 'enabled'>
> & { enabled?: boolean };

import type { UseQueryResult } from '@tanstack/react-query';

/**
 * After a failed refetch, a query keeps its old data. This removes it, for data that must not be shown when it may be
 * outdated, like whether a car is locked.
 */
export const dropDataOnError = <Data>(query: UseQueryResult<Data>): UseQueryResult<Data> =>
  query.isError ? ({ ...query, data: undefined } as UseQueryResult<Data>) : query;

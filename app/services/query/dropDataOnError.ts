import type { UseQueryResult } from '@tanstack/react-query';

/**
 * A refetch that fails leaves the old data in place. For data that must not be shown once it may be wrong, like
 * whether a car is locked, this turns it into a query without data.
 */
export const dropDataOnError = <Data>(query: UseQueryResult<Data>): UseQueryResult<Data> =>
  query.isError ? ({ ...query, data: undefined } as UseQueryResult<Data>) : query;

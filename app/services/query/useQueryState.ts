import type { UseQueryResult } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

/** The result of `useQuery`, `useInfiniteQuery` or `usePagedList`. */
export type ReadableQuery<Data = unknown> = Pick<
  UseQueryResult<unknown, unknown>,
  'error' | 'errorUpdatedAt' | 'fetchStatus' | 'isEnabled' | 'isError' | 'isFetchedAfterMount'
> & {
  data: Data | undefined;
  refetch: (options?: { cancelRefetch?: boolean }) => Promise<unknown>;
};

/** A disabled query without data is "ready": there is nothing to wait for. */
export type QueryStatus = 'loading' | 'offline' | 'failed' | 'ready';

export interface QueryState {
  status: QueryStatus;
  /** Set while the status is "failed". */
  failure?: unknown;
  /** Refetches the failed queries. */
  retry: () => void;
}

/** There is no data, and none is being fetched. */
export const cannotLoad = (status: QueryStatus): boolean => status === 'failed' || status === 'offline';

/** A newer failure is not retried on mount: the parent component has just waited for that request. */
const RECENT_FAILURE_MS = 2000;

const hasFailed = (query: ReadableQuery) =>
  query.data === undefined && query.isError && query.fetchStatus === 'idle' && query.isEnabled;

/** The query failed before this screen was mounted, and is about to be retried. */
const hasInheritedFailure = (query: ReadableQuery) => hasFailed(query) && !query.isFetchedAfterMount;

function getStatus(query: ReadableQuery): QueryStatus {
  if (query.data !== undefined) return 'ready';
  if (query.fetchStatus === 'paused') return 'offline';
  if (query.fetchStatus === 'fetching' || hasInheritedFailure(query)) return 'loading';
  if (query.isError) return 'failed';
  return query.isEnabled ? 'loading' : 'ready';
}

const statusesByPriority = ['failed', 'offline', 'loading'] as const;

/**
 * The common state of all queries that a screen needs. A query with data is "ready" even if its refetch fails. A screen
 * that is mounted with a failed query retries it. `QueryView` renders the result.
 */
export function useQueryState(...queries: readonly ReadableQuery[]): QueryState {
  const refetchIf = (condition: (query: ReadableQuery) => boolean) =>
    queries.filter(condition).forEach((query) => void query.refetch({ cancelRefetch: false }));

  // A provider's query was mounted before the screen: only the time shows whether its failure is old.
  const retryOnMount = useEffectEvent(() =>
    refetchIf((query) => hasFailed(query) && Date.now() - query.errorUpdatedAt > RECENT_FAILURE_MS),
  );
  useEffect(() => retryOnMount(), []);

  const inheritedFailures = queries.filter(hasInheritedFailure).length;
  const retryInherited = useEffectEvent(() => refetchIf(hasInheritedFailure));
  useEffect(() => retryInherited(), [inheritedFailures]);

  const statuses = queries.map(getStatus);
  return {
    status: statusesByPriority.find((status) => statuses.includes(status)) ?? 'ready',
    failure: queries[statuses.indexOf('failed')]?.error,
    retry: () => refetchIf((query) => getStatus(query) === 'failed'),
  };
}

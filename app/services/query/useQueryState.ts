import type { UseQueryResult } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

/** What `useQuery`, `useInfiniteQuery` and `usePagedList` give. */
export type ReadableQuery<Data = unknown> = Pick<
  UseQueryResult<unknown, unknown>,
  'error' | 'errorUpdatedAt' | 'fetchStatus' | 'isEnabled' | 'isError' | 'isFetchedAfterMount'
> & {
  data: Data | undefined;
  refetch: (options?: { cancelRefetch?: boolean }) => Promise<unknown>;
};

/** A query that is switched off is "ready", without data: nothing will come that is worth a wait. */
export type QueryStatus = 'loading' | 'offline' | 'failed' | 'ready';

export interface QueryState {
  status: QueryStatus;
  /** Set while the status is "failed". */
  failure?: unknown;
  /** Asks again for whatever has failed. */
  retry: () => void;
}

/** The data is neither there nor on its way. */
export const cannotLoad = (status: QueryStatus): boolean => status === 'failed' || status === 'offline';

/** A failure as young as this has just been seen, by a parent that drew something else while it waited. */
const JUST_FAILED = 2000;

const hasFailed = (query: ReadableQuery) =>
  query.data === undefined && query.isError && query.fetchStatus === 'idle' && query.isEnabled;

/** The failure is that of an earlier screen, and is about to be asked for again. */
const hasInheritedFailure = (query: ReadableQuery) => hasFailed(query) && !query.isFetchedAfterMount;

function getStatus(query: ReadableQuery): QueryStatus {
  if (query.data !== undefined) return 'ready';
  if (query.fetchStatus === 'paused') return 'offline';
  if (query.fetchStatus === 'fetching' || hasInheritedFailure(query)) return 'loading';
  if (query.isError) return 'failed';
  return query.isEnabled ? 'loading' : 'ready';
}

const gravestFirst = ['failed', 'offline', 'loading'] as const;

/**
 * Where the queries stand that a screen cannot do without. Data that has come stays "ready" whatever becomes of
 * its refetch, and a screen that opens on a failed query asks again. `QueryView` draws the result.
 */
export function useQueryState(...queries: readonly ReadableQuery[]): QueryState {
  const askAgain = (isDue: (query: ReadableQuery) => boolean) =>
    queries.filter(isDue).forEach((query) => void query.refetch({ cancelRefetch: false }));

  // The query of a provider is older than the screen, so only its time tells an old failure from a new one.
  const askOnOpening = useEffectEvent(() =>
    askAgain((query) => hasFailed(query) && Date.now() - query.errorUpdatedAt > JUST_FAILED),
  );
  useEffect(() => askOnOpening(), []);

  const inheritedFailures = queries.filter(hasInheritedFailure).length;
  const askForInherited = useEffectEvent(() => askAgain(hasInheritedFailure));
  useEffect(() => askForInherited(), [inheritedFailures]);

  const statuses = queries.map(getStatus);
  return {
    status: gravestFirst.find((status) => statuses.includes(status)) ?? 'ready',
    failure: queries[statuses.indexOf('failed')]?.error,
    retry: () => askAgain((query) => getStatus(query) === 'failed'),
  };
}

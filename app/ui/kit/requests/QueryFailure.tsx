import { cannotLoad, type QueryState } from '@/services/query/useQueryState';

import { LoadFailure, type LoadFailureProps } from './LoadFailure';

interface QueryFailureProps extends Omit<LoadFailureProps, 'failure' | 'onRetry'> {
  state: QueryState;
}

/** Tells why the data of `useQueryState` is missing; draws nothing while it loads or once it has come. */
export function QueryFailure({ state: { status, failure, retry }, ...look }: QueryFailureProps) {
  if (!cannotLoad(status)) return null;
  // No button without a network: the cache asks by itself as soon as that is back.
  return <LoadFailure {...look} failure={failure} onRetry={status === 'failed' ? retry : undefined} />;
}

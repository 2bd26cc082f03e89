import { getStatus } from '@/services/errors/apiErrorBody';
import { useLocale } from '@/services/locale/useLocale';
import { cannotLoad, type QueryState } from '@/services/query/useQueryState';

import { LoadFailure, type LoadFailureProps } from './LoadFailure';

interface QueryFailureProps extends Omit<LoadFailureProps, 'failure' | 'onRetry'> {
  state: QueryState;
}

/** Shows why the data of `useQueryState` is missing. Renders nothing while it is loading or available. */
export function QueryFailure({ state: { status, failure, retry }, text, ...look }: QueryFailureProps) {
  const { common } = useLocale().translations;
  if (!cannotLoad(status)) return null;
  const isGone = getStatus(failure) === 404;
  return (
    <LoadFailure
      {...look}
      failure={failure}
      text={text ?? (isGone ? common.nothingFound : undefined)}
      // No retry while offline, as React Query then refetches by itself, nor after a 404.
      onRetry={status === 'failed' && !isGone ? retry : undefined}
    />
  );
}

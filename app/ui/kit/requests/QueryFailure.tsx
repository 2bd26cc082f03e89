import { getStatus } from '@/services/errors/apiErrorBody';
import { useLocale } from '@/services/locale/useLocale';
import { cannotLoad, type QueryState } from '@/services/query/useQueryState';

import { LoadFailure, type LoadFailureProps } from './LoadFailure';

interface QueryFailureProps extends Omit<LoadFailureProps, 'failure' | 'onRetry'> {
  state: QueryState;
}

/** Tells why the data of `useQueryState` is missing; draws nothing while it loads or once it has come. */
export function QueryFailure({ state: { status, failure, retry }, text, ...look }: QueryFailureProps) {
  const { common } = useLocale().translations;
  if (!cannotLoad(status)) return null;
  const isGone = getStatus(failure) === 404;
  return (
    <LoadFailure
      {...look}
      failure={failure}
      text={text ?? (isGone ? common.nothingFound : undefined)}
      // Without a network the cache asks by itself as soon as that is back; for what is not there nobody need ask.
      onRetry={status === 'failed' && !isGone ? retry : undefined}
    />
  );
}

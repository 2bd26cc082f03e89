import type { QueryStatus } from '@/services/query/useQueryState';

export type ConfirmationState = 'loading' | 'loadError' | 'notAssigned' | 'found';

interface Knowledge {
  client: QueryStatus;
  dealers: QueryStatus;
  /** The client record names a personal dealer. */
  isAssigned: boolean;
  /** The list of dealers holds that one. */
  isListed: boolean;
}

/** What there is to confirm. A dealer that is assigned but not listed is a failure, never "none assigned". */
export function getConfirmationState({
  client,
  dealers,
  isAssigned,
  isListed,
}: Knowledge): ConfirmationState {
  if (client === 'loading' || dealers === 'loading') return 'loading';
  if (isListed) return 'found';
  return client !== 'ready' || isAssigned ? 'loadError' : 'notAssigned';
}

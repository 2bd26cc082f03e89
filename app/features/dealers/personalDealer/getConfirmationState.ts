import type { QueryStatus } from '@/services/query/useQueryState';

export type ConfirmationState = 'loading' | 'loadError' | 'notAssigned' | 'found';

interface ConfirmationInput {
  client: QueryStatus;
  dealers: QueryStatus;
  /** The client record contains a personal dealer. */
  isAssigned: boolean;
  /** The list of dealers contains this dealer. */
  isListed: boolean;
}

/** If a dealer is assigned but missing in the list, this is a load error, not "notAssigned". */
export function getConfirmationState({
  client,
  dealers,
  isAssigned,
  isListed,
}: ConfirmationInput): ConfirmationState {
  if (client === 'loading' || dealers === 'loading') return 'loading';
  if (isListed) return 'found';
  return client !== 'ready' || isAssigned ? 'loadError' : 'notAssigned';
}

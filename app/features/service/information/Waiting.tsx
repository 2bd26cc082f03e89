/*
 * Stands in for content that a query can't show yet, choosing between two views by `state.status`.
 */
import type { QueryState } from '@/services/query/useQueryState';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { Empty } from '@/ui/kit/listStates/Empty';
import { QueryFailure } from '@/ui/kit/requests/QueryFailure';

/** Shows a spinner or the error of a query. */
export function Waiting({ state, isCompact = false }: { state: QueryState; isCompact?: boolean }) {
  // Any status except 'loading' ends here, so render this only while there is nothing to show.
  if (state.status !== 'loading') return <QueryFailure state={state} isCompact={isCompact} />;
  return <Empty isLoading containerStyle={!isCompact && sharedLayoutStyles.flex} />;
}

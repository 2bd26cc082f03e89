import type { QueryState } from '@/services/query/useQueryState';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { Empty } from '@/ui/kit/listStates/Empty';
import { QueryFailure } from '@/ui/kit/requests/QueryFailure';

/** Stands in for what is on its way, or could not be read. */
export function Waiting({ state, isCompact = false }: { state: QueryState; isCompact?: boolean }) {
  if (state.status !== 'loading') return <QueryFailure state={state} isCompact={isCompact} />;
  return <Empty isLoading containerStyle={!isCompact && sharedLayoutStyles.flex} />;
}

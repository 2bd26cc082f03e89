import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { Empty } from '@/ui/kit/listStates/Empty';
import { LoadFailure } from '@/ui/kit/requests/LoadFailure';

/** Stands in for what is on its way, or held back until there is a network. */
export function Waiting({
  status,
  isCompact = false,
}: {
  status: 'loading' | 'offline';
  isCompact?: boolean;
}) {
  if (status === 'offline') return <LoadFailure isCompact={isCompact} />;
  return <Empty isLoading containerStyle={!isCompact && sharedLayoutStyles.flex} />;
}

import { useLocale } from '@/services/locale/useLocale';
import { type ReadableQuery, useQueryState } from '@/services/query/useQueryState';
import { LoadFailure } from '@/ui/kit/requests/LoadFailure';

/** Tells that a save will leave out what could not be loaded, and asks again for it. */
export function UnloadedRecordsNotice({ queries }: { queries: readonly ReadableQuery[] }) {
  const { profile } = useLocale().translations;
  const { status, retry } = useQueryState(...queries);
  if (status !== 'failed' && status !== 'offline') return null;
  return (
    <LoadFailure isCompact text={profile.partlyLoaded} onRetry={status === 'failed' ? retry : undefined} />
  );
}

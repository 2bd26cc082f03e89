import { useLocale } from '@/services/locale/useLocale';
import { type ReadableQuery, useQueryState } from '@/services/query/useQueryState';
import { QueryFailure } from '@/ui/kit/requests/QueryFailure';

/** Warns that data which failed to load will not be saved, and offers a retry. */
export function UnloadedRecordsNotice({ queries }: { queries: readonly ReadableQuery[] }) {
  const { profile } = useLocale().translations;
  const state = useQueryState(...queries);
  return <QueryFailure isCompact state={state} text={profile.partlyLoaded} />;
}

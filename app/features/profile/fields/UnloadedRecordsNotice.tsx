import { useLocale } from '@/services/locale/useLocale';
import { type ReadableQuery, useQueryState } from '@/services/query/useQueryState';
import { QueryFailure } from '@/ui/kit/requests/QueryFailure';

/** Tells that a save will leave out what could not be loaded, and asks again for it. */
export function UnloadedRecordsNotice({ queries }: { queries: readonly ReadableQuery[] }) {
  const { profile } = useLocale().translations;
  const state = useQueryState(...queries);
  return <QueryFailure isCompact state={state} text={profile.partlyLoaded} />;
}

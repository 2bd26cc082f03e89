import type { QueryClient } from '@tanstack/react-query';

import { myCommunityProfileQuery } from '@/features/community/profileQueries';
import { getPublicationQueryOptions, newsFilter } from '@/features/news/queries';
import { withTimeout } from '@/platform/withTimeout';
import { appConfigQuery } from '@/services/appConfig/queries';
import { fetchTechWorks, techWorksQueryKeys } from '@/services/appConfig/techWorks';
import { whileOnline } from '@/services/query/whileOnline';

/** The start-up waits no longer than this; the screens fetch whatever is missing. */
const TIMEOUT_MS = 10_000;

const firstQueries = [
  { queryKey: techWorksQueryKeys, queryFn: fetchTechWorks, staleTime: 15 * 60_000 },
  getPublicationQueryOptions(newsFilter),
  // Guests get an error here; a retry would only delay their start.
  { ...myCommunityProfileQuery, retry: false },
  appConfigQuery,
];

/**
 * Fetches what the first screens need. Each response or error is reported as one step. Offline, React Query pauses
 * the fetches, so the start-up does not wait for them.
 */
export async function prefetchFirstQueries(client: QueryClient, onStep: () => void): Promise<void> {
  const prefetches = firstQueries.map(async (query) => {
    await client.prefetchQuery(query as Parameters<QueryClient['prefetchQuery']>[0]);
    // A failed query is not fetched again when a screen opens, so its error is cleared. Reset, not removed: observers
    // of a removed query would miss all later responses.
    const { queryKey } = query;
    if (client.getQueryState(queryKey)?.status === 'error')
      void client.resetQueries({ queryKey, exact: true });
    onStep();
  });
  const responses = whileOnline(Promise.all(prefetches));
  await withTimeout(responses, TIMEOUT_MS, 'First responses').catch(() => undefined);
}

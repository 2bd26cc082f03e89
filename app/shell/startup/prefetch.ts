import type { QueryClient } from '@tanstack/react-query';

import { myCommunityProfileQuery } from '@/features/community/profileQueries';
import { getPublicationQueryOptions, newsFilter } from '@/features/news/queries';
import { withTimeout } from '@/platform/withTimeout';
import { appConfigQuery } from '@/services/appConfig/queries';
import { fetchTechWorks, techWorksQueryKeys } from '@/services/appConfig/techWorks';
import { whileOnline } from '@/services/query/whileOnline';

/** The start never waits longer for answers than this; the screens ask again for what is missing. */
const LONGEST_WAIT = 10_000;

const firstAnswers = [
  { queryKey: techWorksQueryKeys, queryFn: fetchTechWorks, staleTime: 15 * 60_000 },
  getPublicationQueryOptions(newsFilter),
  // Refused to guests, whom a second attempt would only keep waiting.
  { ...myCommunityProfileQuery, retry: false },
  appConfigQuery,
];

/**
 * Fetches what the first screens need. Each answer, good or bad, is reported as one step.
 * Without a network the cache holds its fetches back, so there is nothing to wait for.
 */
export async function prefetchFirstAnswers(client: QueryClient, onStep: () => void): Promise<void> {
  const prefetches = firstAnswers.map(async (query) => {
    await client.prefetchQuery(query as Parameters<QueryClient['prefetchQuery']>[0]);
    // A failed entry would stay failed: the cache does not ask again when a screen opens. It is emptied, not
    // removed: whoever reads it already would stay with the removed one and miss every later answer.
    const { queryKey } = query;
    if (client.getQueryState(queryKey)?.status === 'error')
      void client.resetQueries({ queryKey, exact: true });
    onStep();
  });
  const answers = whileOnline(Promise.all(prefetches));
  await withTimeout(answers, LONGEST_WAIT, 'First answers').catch(() => undefined);
}

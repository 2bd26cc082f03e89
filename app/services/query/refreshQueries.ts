import type { QueryClient, QueryKey } from '@tanstack/react-query';

import { withTimeout } from '@/platform/withTimeout';

import { whileOnline } from './whileOnline';

const TIMEOUT_MS = 10_000;

/**
 * Refetches the queries with these keys after a mutation. Resolves when the mounted ones are up to date, at the latest
 * when the network is lost or after the timeout. Never rejects: the mutation itself has succeeded.
 */
export function refreshQueries(client: QueryClient, keys: readonly QueryKey[]): Promise<void> {
  const fetches = Promise.all(keys.map((queryKey) => client.invalidateQueries({ queryKey })));
  return withTimeout(whileOnline(fetches), TIMEOUT_MS, 'Refresh').catch(() => undefined);
}

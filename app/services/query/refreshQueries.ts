import type { QueryClient, QueryKey } from '@tanstack/react-query';

import { withTimeout } from '@/platform/withTimeout';

import { whileOnline } from './whileOnline';

const TIMEOUT_MS = 10_000;

/**
 * Has the data under these keys read again after a change. It ends when what the screens show is back, the
 * network is gone or the server takes too long, and never fails: the change itself has been made.
 */
export function refreshQueries(client: QueryClient, keys: readonly QueryKey[]): Promise<void> {
  const fetches = Promise.all(keys.map((queryKey) => client.invalidateQueries({ queryKey })));
  return withTimeout(whileOnline(fetches), TIMEOUT_MS, 'Refresh').catch(() => undefined);
}

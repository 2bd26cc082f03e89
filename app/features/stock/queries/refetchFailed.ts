import type { QueryClient } from '@tanstack/react-query';

import { whileOnline } from '@/services/query/whileOnline';

import { stockKeysEnum } from './keys';

// Delivery statuses and the shop's model information have other prefixes.
const prefixes: unknown[] = [...Object.values(stockKeysEnum), 'logistic-status', 'shop'];

/**
 * Retries all failed stock queries of the mounted screens. Never rejects, and does not wait if the app is offline.
 */
export const refetchFailed = (client: QueryClient) =>
  whileOnline(
    client.refetchQueries({
      type: 'active',
      predicate: ({ queryKey, state }) => state.status === 'error' && prefixes.includes(queryKey[0]),
    }),
  );

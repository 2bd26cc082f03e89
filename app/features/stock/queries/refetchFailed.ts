import type { QueryClient } from '@tanstack/react-query';

import { whileOnline } from '@/services/query/whileOnline';

import { stockKeysEnum } from './keys';

// The stage of delivery and the shop's note on a model stand under roots of their own.
const roots: unknown[] = [...Object.values(stockKeysEnum), 'logistic-status', 'shop'];

/** Asks again for whatever of the stock a screen is waiting for in vain. Never fails, nor waits for the network. */
export const refetchFailed = (client: QueryClient) =>
  whileOnline(
    client.refetchQueries({
      type: 'active',
      predicate: ({ queryKey, state }) => state.status === 'error' && roots.includes(queryKey[0]),
    }),
  );

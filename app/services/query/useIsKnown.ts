import { useState } from 'react';

import { isRefusal } from '@/services/errors/isRefusal';

import type { ReadableQuery } from './useQueryState';

/**
 * Whether it is known what the user has. It is not while the query first loads, nor after a failure without earlier
 * data. A 4xx is a response, too: the telematics services send it to users who have nothing.
 */
export function useIsKnown({ data, error, fetchStatus }: ReadableQuery): boolean {
  const [isRefused, setIsRefused] = useState(false);
  // A new request clears the error, so keep the last result until it has ended.
  if (fetchStatus === 'idle' && isRefused !== isRefusal(error)) setIsRefused(!isRefused);
  return data !== undefined || isRefused;
}

import { isRefusal } from '@/services/errors/isRefusal';

import type { ReadableQuery } from './useQueryState';

/**
 * Whether it is known what the user has. It is not while the query loads, nor after a failure without earlier data. A
 * 4xx is a response, too: the telematics services send it to users who have nothing.
 */
export const isKnown = ({ data, error }: Pick<ReadableQuery, 'data' | 'error'>): boolean =>
  data !== undefined || isRefusal(error);

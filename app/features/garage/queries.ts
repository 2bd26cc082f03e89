import { queryOptions } from '@tanstack/react-query';

import { GarageApi } from '@/services/backend/registry/garage';

/** The user as a client of the dealer system. */
export const getLSClientInfoQueryOptions = () =>
  queryOptions({
    queryKey: ['garage', 'userInfo'],
    queryFn: async () => (await GarageApi.v1ClientInfoGet()).data,
    staleTime: 60 * 60_000,
  });

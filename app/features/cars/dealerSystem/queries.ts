import { queryOptions, useQuery } from '@tanstack/react-query';

import type { LSClientInfo } from '@/api/garage/clientRecords';
import { GarageApi } from '@/services/backend/registry/garage';
import { readRecord } from '@/services/query/answers';
import type { QueryOverrides } from '@/services/query/queryOverrides';

/** Roots of the keys of one car's data. */
export const carKeysEnum = {
  carsClientAll: 'cars/client-all',
  carsDetail: 'cars/detail',
  carsServiceRecords: 'cars/service-records',
  carsMaintenance: 'cars/maintenance',
  workOrderInfo: 'work-order-info/all',
} as const;

/** Root of everything that changes with the brand to which the account is linked. */
export const getGarageBaseQueryKey = () => ['garage'] as const;

/** Root of the car pages, the count and the service events. */
export const getGarageCarsQueryKey = () => [...getGarageBaseQueryKey(), 'cars'] as const;

/** Also the root of the dealers' promotions, which follow the personal dealer. */
export const getLSClientInfoQueryKey = () => [...getGarageBaseQueryKey(), 'userInfo'] as const;

export const fetchLSClientInfo = async () => readRecord(await GarageApi.v1ClientInfoGet());

/** The user as a client of the dealer system. */
export const getLSClientInfoQueryOptions = () =>
  queryOptions<LSClientInfo>({
    queryKey: getLSClientInfoQueryKey(),
    queryFn: fetchLSClientInfo,
    staleTime: 60 * 60_000,
  });

export const useLSClientInfoQuery = (options?: QueryOverrides<LSClientInfo>) =>
  useQuery<LSClientInfo>({ ...getLSClientInfoQueryOptions(), ...options });

import { queryOptions, useQuery } from '@tanstack/react-query';

import type { LSClientInfo } from '@/api/garage/clientRecords';
import { GarageApi } from '@/services/backend/registry/garage';
import type { QueryOverrides } from '@/services/query/queryOverrides';
import { readRecord } from '@/services/query/responses';

/** Prefixes of query keys for cars. */
export const carKeysEnum = {
  carsClientAll: 'cars/client-all',
  carsDetail: 'cars/detail',
  carsServiceRecords: 'cars/service-records',
  carsMaintenance: 'cars/maintenance',
  workOrderInfo: 'work-order-info/all',
} as const;

/** Prefix of all queries that depend on the account's brand. */
export const getGarageBaseQueryKey = () => ['garage'] as const;

/** Prefix of the car list, the car count and the service events. */
export const getGarageCarsQueryKey = () => [...getGarageBaseQueryKey(), 'cars'] as const;

/** Also the prefix of the dealers' promotions, which depend on the personal dealer. */
export const getLSClientInfoQueryKey = () => [...getGarageBaseQueryKey(), 'userInfo'] as const;

export const fetchLSClientInfo = async () => readRecord(await GarageApi.v1ClientInfoGet());

/** The user's record in the dealer system. */
export const getLSClientInfoQueryOptions = () =>
  queryOptions<LSClientInfo>({
    queryKey: getLSClientInfoQueryKey(),
    queryFn: fetchLSClientInfo,
    staleTime: 60 * 60_000,
  });

export const useLSClientInfoQuery = (options?: QueryOverrides<LSClientInfo>) =>
  useQuery<LSClientInfo>({ ...getLSClientInfoQueryOptions(), ...options });

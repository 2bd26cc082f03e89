import {
  type InfiniteData,
  keepPreviousData,
  type QueryClient,
  queryOptions,
  useInfiniteQuery,
  useQuery,
} from '@tanstack/react-query';
import { useMemo } from 'react';

import type { PageMeta } from '@/api/client/responses';
import type { LSCarInfo } from '@/api/garage/clientRecords';
import type { ExternalCarDetailResponse, ExternalCarsCountResponse } from '@/api/users/externalCarRecords';
import type { RouteId } from '@/navigation/routeId';
import { GarageApi } from '@/services/backend/registry/garage';
import { ExternalCarsApi } from '@/services/backend/registry/users';
import { DEFAULT_CARS_TAKE } from '@/services/constants/limits';
import type { PagedQueryOverrides, QueryOverrides } from '@/services/query/queryOverrides';
import { readList, readPage, readRecord } from '@/services/query/responses';
import { defaultGetNextPageParam } from '@/services/utils/paging';
import { convertArrayToRecord } from '@/services/utils/values';

import type { ByVin, ExternalCar } from './ClientCar';
import {
  carKeysEnum,
  getGarageCarsQueryKey,
  getLSClientInfoQueryOptions,
  useLSClientInfoQuery,
} from './dealerSystem/queries';
import { useIsAuthorizedLSQueryEnabled } from './dealerSystem/useIsAuthorizedLSQueryEnabled';

export interface ExternalCarsPage {
  meta?: PageMeta;
  data: ByVin<ExternalCar>;
}

export type LSUserCar = Omit<LSCarInfo, 'CarImage'>;

const CARS_STAY_FRESH = 15 * 60_000;
const carListOptions = {
  staleTime: CARS_STAY_FRESH,
  retry: 5,
  retryDelay: 2000,
  placeholderData: keepPreviousData,
};

/** Also the prefix of the keys of single cars. */
export const getCarsBaseQueryKey = () => ['cars'] as const;

export const getLsCarsQueryKey = (login?: string | null) =>
  [...getCarsBaseQueryKey(), login || 'unknown'] as const;

/**
 * Returns a function that checks if a car is the user's: the user owns it, or its VIN ends with the user's
 * login. Waits for the client record: a list without it would miss the login's cars until it is stale.
 */
async function fetchOwnershipTest(client: QueryClient) {
  const options = getLSClientInfoQueryOptions();
  const clientInfo = await client.fetchQuery(options).catch(() => client.getQueryData(options.queryKey));
  const login = clientInfo?.Login;
  // Drop cars without a VIN: the VIN is the key of the record.
  return (vin: unknown, isOwner: boolean) =>
    typeof vin === 'string' && vin !== '' && (isOwner || (!!login && vin.endsWith(login)));
}

/** The user's cars in the dealer system. `search` is part of the key, so "" and undefined are two cache entries. */
export function useLSCarsInfiniteQuery(
  search?: string,
  take = DEFAULT_CARS_TAKE,
  { enabled = true, ...options }: PagedQueryOverrides<ExternalCarsPage> = {},
) {
  const isLinked = useIsAuthorizedLSQueryEnabled();
  useLSClientInfoQuery();
  return useInfiniteQuery({
    queryKey: [...getGarageCarsQueryKey(), 'list', take, search],
    queryFn: async ({ client, pageParam }): Promise<ExternalCarsPage> => {
      const [response, isUsersCar] = await Promise.all([
        ExternalCarsApi.externalCarsControllerFindManyFromLs(take, pageParam, search),
        fetchOwnershipTest(client),
      ]);
      const { data, meta } = readPage(response);
      const cars = data.filter(({ vin, isOwner }) => isUsersCar(vin, isOwner));
      return { meta, data: convertArrayToRecord({ array: cars, keySelector: ({ vin }) => vin }) };
    },
    initialPageParam: 0,
    getNextPageParam: defaultGetNextPageParam,
    ...carListOptions,
    ...options,
    enabled: isLinked && enabled,
  });
}

const joinPages = (data?: InfiniteData<ExternalCarsPage>): ByVin<ExternalCar> | undefined =>
  data?.pages.length ? Object.assign({}, ...data.pages.map((page) => page.data)) : undefined;

/** The same query, with the cars of all loaded pages in one object. Undefined until the first page has loaded. */
export function useLSCarsMergedQuery(...args: Parameters<typeof useLSCarsInfiniteQuery>) {
  const lsCarsInfiniteQuery = useLSCarsInfiniteQuery(...args);
  const { data } = lsCarsInfiniteQuery;
  return { lsCarsInfiniteQuery, mergedLsCars: useMemo(() => joinPages(data), [data]) };
}

/** The user's cars from the garage service. Their pictures are dropped, because they may be large. */
export function useLSUserCarsQuery<Selected = ByVin<LSUserCar>>(
  options?: QueryOverrides<ByVin<LSUserCar>, Selected>,
) {
  const enabled = useIsAuthorizedLSQueryEnabled();
  const login = useLSClientInfoQuery().data?.Login;
  return useQuery({
    queryKey: getLsCarsQueryKey(login),
    queryFn: async ({ client }): Promise<ByVin<LSUserCar>> => {
      const [response, isUsersCar] = await Promise.all([GarageApi.v1CarsGet(), fetchOwnershipTest(client)]);
      return convertArrayToRecord({
        array: readList(response).filter(({ VinNumber, IsOwner }) => isUsersCar(VinNumber, IsOwner)),
        keySelector: ({ VinNumber }) => VinNumber,
        valueSelector: ({ CarImage: _, ...car }) => car,
      });
    },
    enabled,
    ...carListOptions,
    ...options,
  });
}

/** With `update` the backend reads the count from the dealer system again. */
export const getLSCarsCountQueryOptions = (update?: boolean) =>
  queryOptions<ExternalCarsCountResponse>({
    queryKey: [...getGarageCarsQueryKey(), 'count'],
    queryFn: async () => readRecord(await ExternalCarsApi.externalCarsControllerGetCarsCount(update)),
  });

export const useLSCarsCountQuery = (options?: QueryOverrides<ExternalCarsCountResponse>) =>
  useQuery<ExternalCarsCountResponse>({
    ...getLSCarsCountQueryOptions(),
    staleTime: CARS_STAY_FRESH,
    ...options,
  });

export const getCarByIdQueryKey = (lsCarId: number) => [carKeysEnum.carsDetail, lsCarId] as const;

/** The technical data of a car. `lsCarId` is the dealer system's id. */
export function useCarByIdQuery<Selected = ExternalCarDetailResponse>(
  lsCarId?: RouteId | null,
  options?: QueryOverrides<ExternalCarDetailResponse, Selected>,
) {
  const isLinked = useIsAuthorizedLSQueryEnabled();
  const id = Number(lsCarId) || 0;
  return useQuery({
    queryKey: getCarByIdQueryKey(id),
    queryFn: async () => readRecord(await ExternalCarsApi.externalCarsControllerGetById(id)),
    enabled: isLinked && id !== 0,
    staleTime: CARS_STAY_FRESH,
    retry: 5,
    retryDelay: 3000,
    ...options,
  });
}

import { type QueryClient, queryOptions, useQuery } from '@tanstack/react-query';

import { UserCarsApi } from '@/services/backend/registry/users';
import { DEFAULT_CARS_TAKE } from '@/services/constants/limits';
import type { QueryOverrides } from '@/services/query/queryOverrides';
import { readPage, readRecord } from '@/services/query/responses';

import type { BackendUserCar } from './ClientCar';
import { useIsAuthorizedLSQueryEnabled } from './dealerSystem/useIsAuthorizedLSQueryEnabled';

const BACKEND_CARS_STAY_FRESH = 5 * 60_000;

/** Key of the list, and prefix of the keys of single cars that were found by VIN. */
export const getBackendUserCarsQueryKey = () => ['user-cars'] as const;

export const getBackendUserCarByVINQueryKey = (vin: string) =>
  [...getBackendUserCarsQueryKey(), vin] as const;

/** The user's first hundred cars in the backend. */
export function useBackendUserCarsQuery<Selected = BackendUserCar[]>(
  options?: QueryOverrides<BackendUserCar[], Selected>,
) {
  const enabled = useIsAuthorizedLSQueryEnabled();
  return useQuery({
    queryKey: getBackendUserCarsQueryKey(),
    queryFn: async () => readPage(await UserCarsApi.userCarControllerFindMany(DEFAULT_CARS_TAKE, 0)).data,
    enabled,
    staleTime: BACKEND_CARS_STAY_FRESH,
    ...options,
  });
}

export const useBackendUserByVINCarQuery = (vin: string, options: QueryOverrides<BackendUserCar>) =>
  useQuery<BackendUserCar>({
    queryKey: getBackendUserCarByVINQueryKey(vin),
    queryFn: async () => readRecord(await UserCarsApi.userCarControllerFindByVin(vin)),
    staleTime: BACKEND_CARS_STAY_FRESH,
    ...options,
  });

/** Caches the whole Axios response, not only its data. */
export const getUserCarByIdQueryOptions = (id: string) =>
  queryOptions({ queryKey: ['user-cars/detail', id], queryFn: () => UserCarsApi.userCarControllerFind(id) });

/** Updates the car's name in the cached list and in the cached single car. */
export function renameCachedCar(client: QueryClient, id: string, name: string): void {
  const rename = (car: BackendUserCar) => (car.id === id ? { ...car, name } : car);
  client.setQueriesData<BackendUserCar[] | BackendUserCar>(
    { queryKey: getBackendUserCarsQueryKey() },
    (cached) => cached && (Array.isArray(cached) ? cached.map(rename) : rename(cached)),
  );
}

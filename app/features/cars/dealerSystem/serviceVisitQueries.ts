import { type QueryClient, useInfiniteQuery, useMutation, useQuery } from '@tanstack/react-query';

import type { PagedListResponse } from '@/api/client/responses';
import type {
  LSServiceCategory,
  LSServiceHistoryItem,
  LSServiceRecord,
  LSWorkOrder,
} from '@/api/garage/serviceRecords';
import type {
  MaintenanceInfoDetailResponse,
  MaintenanceInfoResponse,
  ServiceEventResponse,
} from '@/api/users/externalCarRecords';
import type { RouteId } from '@/navigation/routeId';
import { GarageApi } from '@/services/backend/registry/garage';
import { ExternalCarsApi } from '@/services/backend/registry/users';
import { readList, readPage, readRecord } from '@/services/query/answers';
import { pagesOf } from '@/services/query/pagesOf';
import type {
  GatedQueryOverrides,
  PagedQueryOverrides,
  QueryOverrides,
} from '@/services/query/queryOverrides';

import { carKeysEnum, getGarageCarsQueryKey } from './queries';
import { useIsAuthorizedLSQueryEnabled } from './useIsAuthorizedLSQueryEnabled';

/** Only visits of this type are rated. */
export const RATED_VISIT_TYPE = 1;

const VISITS_STAY_FRESH = 15 * 60_000;
const MAINTENANCES_STAY_FRESH = 10 * 60_000;
const MAX_MAINTENANCES = 21;
const SERVICE_EVENTS_TAKE = 10;

export const getServiceRecordsQueryKey = () => [carKeysEnum.carsServiceRecords] as const;
export const getServiceCategoriesQueryKey = () => ['cars/service-reasons'] as const;

const readServiceRecords = async () => readList(await GarageApi.v1ServiceRecordGet());

/** Past the cache, which would hold a read back without a network. */
export async function fetchServiceRecords(client: QueryClient): Promise<LSServiceRecord[]> {
  const records = await readServiceRecords();
  client.setQueryData(getServiceRecordsQueryKey(), records);
  return records;
}

/** The visits that the user has booked, for all cars. */
export function useScheduledServiceRecordsQuery<Selected = LSServiceRecord[]>(
  options?: QueryOverrides<LSServiceRecord[], Selected>,
) {
  const enabled = useIsAuthorizedLSQueryEnabled();
  return useQuery({
    queryKey: getServiceRecordsQueryKey(),
    queryFn: readServiceRecords,
    enabled,
    staleTime: VISITS_STAY_FRESH,
    ...options,
  });
}

/** The request names no visit: the dealer system decides which one it cancels. The caller refreshes the list. */
export const useDeleteServiceRecordsMutation = () =>
  useMutation({ mutationFn: async () => (await GarageApi.v1ServiceRecordDelete()).data });

/** What a visit can be booked for. */
export const useServiceCategoriesQuery = <Selected = LSServiceCategory[]>(
  options?: QueryOverrides<LSServiceCategory[], Selected>,
) =>
  useQuery({
    queryKey: getServiceCategoriesQueryKey(),
    queryFn: async () => readList(await GarageApi.v1ServiceRecordCategoryListGet()),
    staleTime: Infinity,
    ...options,
  });

/** The user's past visits to the service: all, or those of one car of the dealer system. */
export function useUserCarsMaintenancesQuery<Selected = LSServiceHistoryItem[]>(
  lsCarId?: number,
  options?: QueryOverrides<LSServiceHistoryItem[], Selected>,
) {
  const enabled = useIsAuthorizedLSQueryEnabled();
  return useQuery({
    queryKey: [carKeysEnum.carsMaintenance, lsCarId],
    queryFn: async () => {
      const visits = readList(await GarageApi.v1ServiceHistoryGet());
      return lsCarId ? visits.filter(({ CarId }) => CarId === lsCarId) : visits;
    },
    enabled,
    ...options,
  });
}

/** The scheduled maintenances of a car, done or not. */
export const useMaintenanceListByVinQuery = <Selected = MaintenanceInfoResponse[]>(
  vin: string | undefined,
  { enabled = true, ...options }: GatedQueryOverrides<MaintenanceInfoResponse[], Selected> = {},
) =>
  useQuery({
    queryKey: ['cars', 'maintenance', vin],
    queryFn: async () =>
      readPage(await ExternalCarsApi.externalCarsControllerGetMaintenanceInfo(MAX_MAINTENANCES, 0, vin)).data,
    staleTime: MAINTENANCES_STAY_FRESH,
    ...options,
    enabled: !!vin && enabled,
  });

/** Works and parts of one maintenance; `carId` is the backend's. */
export const useMaintenanceInfoDetailByIdQuery = (
  carId: RouteId | null | undefined,
  workorderId: RouteId | null | undefined,
  { enabled = true, ...options }: GatedQueryOverrides<MaintenanceInfoDetailResponse> = {},
) =>
  useQuery({
    queryKey: ['cars', 'maintenance', carId, workorderId],
    queryFn: async () =>
      readRecord(
        await ExternalCarsApi.externalCarsControllerGetMaintenanceInfoDetail(
          String(carId),
          String(workorderId),
        ),
      ),
    staleTime: MAINTENANCES_STAY_FRESH,
    ...options,
    enabled: !!carId && !!workorderId && enabled,
  });

/** Asks also without an id: a caller whose id may be missing passes `enabled`. */
export const useWorkOrderByIdQuery = (
  workOrderId: number | undefined,
  options?: QueryOverrides<LSWorkOrder>,
) =>
  useQuery({
    queryKey: [carKeysEnum.workOrderInfo, workOrderId],
    queryFn: async () => readRecord(await GarageApi.v1WorkOrderInfoGet(workOrderId)),
    staleTime: VISITS_STAY_FRESH,
    ...options,
  });

/** What the maker or the dealer wants done on a car. */
export const useCarServiceEvents = (
  vin: string | undefined,
  options?: PagedQueryOverrides<PagedListResponse<ServiceEventResponse>>,
) =>
  useInfiniteQuery({
    queryKey: [...getGarageCarsQueryKey(), 'service', 'events', vin],
    ...pagesOf((skip) =>
      ExternalCarsApi.externalCarsControllerGetServiceEvents(SERVICE_EVENTS_TAKE, skip, vin),
    ),
    staleTime: VISITS_STAY_FRESH,
    ...options,
  });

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
import { pagesOf } from '@/services/query/pagesOf';
import type {
  GatedQueryOverrides,
  PagedQueryOverrides,
  QueryOverrides,
} from '@/services/query/queryOverrides';
import { readList, readPage, readRecord } from '@/services/query/responses';

import { carKeysEnum, getGarageCarsQueryKey } from './queries';
import { useIsAuthorizedLSQueryEnabled } from './useIsAuthorizedLSQueryEnabled';

/** Only visits of this type have a survey. */
export const RATED_VISIT_TYPE = 1;

const VISITS_STAY_FRESH = 15 * 60_000;
const MAINTENANCES_STAY_FRESH = 10 * 60_000;
const MAX_MAINTENANCES = 21;
const SERVICE_EVENTS_TAKE = 10;

export const getServiceRecordsQueryKey = () => [carKeysEnum.carsServiceRecords] as const;
export const getServiceCategoriesQueryKey = () => ['cars/service-reasons'] as const;

const readServiceRecords = async () => readList(await GarageApi.v1ServiceRecordGet());

/** Reads directly and updates the cache. `fetchQuery` would pause without a network. */
export async function fetchServiceRecords(client: QueryClient): Promise<LSServiceRecord[]> {
  const records = await readServiceRecords();
  client.setQueryData(getServiceRecordsQueryKey(), records);
  return records;
}

/** The booked visits of all cars. */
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

/** Contains no visit id: the dealer system decides which visit it cancels. The caller must refresh the list. */
export const useDeleteServiceRecordsMutation = () =>
  useMutation({ mutationFn: async () => (await GarageApi.v1ServiceRecordDelete()).data });

/** The possible reasons for a visit. */
export const useServiceCategoriesQuery = <Selected = LSServiceCategory[]>(
  options?: QueryOverrides<LSServiceCategory[], Selected>,
) =>
  useQuery({
    queryKey: getServiceCategoriesQueryKey(),
    queryFn: async () => readList(await GarageApi.v1ServiceRecordCategoryListGet()),
    staleTime: Infinity,
    ...options,
  });

/** The past visits of all cars, or of one car. `lsCarId` is the dealer system's id. */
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

/** All maintenances of a car, both done and planned. */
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

/** Works and parts of one maintenance. `carId` is the backend's id. */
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

/** Sends a request even without an id: pass `enabled` if the id may be missing. */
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

/** Recalls and other works that the manufacturer or the dealer plans for a car. */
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

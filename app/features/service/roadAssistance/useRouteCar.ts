import { useCarsController } from '@/features/cars/useCarsController';
import type { RouteId } from '@/navigation/routeId';
import { type QueryStatus, useQueryState } from '@/services/query/useQueryState';

/** What a screen has to wait for. A failure is nothing: it counts as an empty answer here. */
export const getWait = (...statuses: QueryStatus[]) =>
  (['offline', 'loading'] as const).find((status) => statuses.includes(status));

/** The car that a route names, with whether it may still come. */
export function useRouteCar({ carId, search }: { carId: RouteId; search?: string }) {
  const garage = useCarsController({ id: carId, search: search || undefined });
  const dealerList = useQueryState(garage.lsCarsInfiniteQuery).status;
  const backendList = useQueryState(garage.backendCarsQuery).status;
  const status: QueryStatus =
    getWait(dealerList, backendList, garage.isLookingUpCar ? 'loading' : 'ready') ?? 'ready';
  return { car: garage.currentClientCar, status };
}

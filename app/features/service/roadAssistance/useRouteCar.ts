import { useCarsController } from '@/features/cars/useCarsController';
import type { RouteId } from '@/navigation/routeId';

/** The car that a route names, and the queries that are still needed to find it with its backend record. */
export function useRouteCar({ carId, search }: { carId: RouteId; search?: string }) {
  const { currentClientCar, lsCarsInfiniteQuery, backendCarsQuery, carLookUpQuery } = useCarsController({
    id: carId,
    search: search || undefined,
  });
  const needs = currentClientCar?.mainInfo ? [] : [lsCarsInfiniteQuery, backendCarsQuery, carLookUpQuery];
  return { car: currentClientCar, needs };
}

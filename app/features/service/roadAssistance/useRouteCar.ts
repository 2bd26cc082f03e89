import { useCarsController } from '@/features/cars/useCarsController';
import type { RouteId } from '@/navigation/routeId';

/** Finds the car for the route params. `needs` contains the queries that must load before the car is complete. */
export function useRouteCar({ carId, search }: { carId: RouteId; search?: string }) {
  const { currentClientCar, lsCarsInfiniteQuery, backendCarsQuery, carLookUpQuery } = useCarsController({
    id: carId,
    search: search || undefined,
  });
  const needs = currentClientCar?.mainInfo ? [] : [lsCarsInfiniteQuery, backendCarsQuery, carLookUpQuery];
  return { car: currentClientCar, needs };
}

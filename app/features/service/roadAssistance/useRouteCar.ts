import { useCarsController } from '@/features/cars/useCarsController';
import type { RouteId } from '@/navigation/routeId';

/** The car that a route names, and the queries without which nobody can say whether it is there. */
export function useRouteCar({ carId, search }: { carId: RouteId; search?: string }) {
  const { currentClientCar, lsCarsInfiniteQuery, backendCarsQuery, carLookUpQuery } = useCarsController({
    id: carId,
    search: search || undefined,
  });
  return { car: currentClientCar, needs: [lsCarsInfiniteQuery, backendCarsQuery, carLookUpQuery] };
}

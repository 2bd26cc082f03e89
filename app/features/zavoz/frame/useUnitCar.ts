import { useCarsController } from '@/features/cars/useCarsController';

import type { ZavozCarParams } from '../routeParams';

/** The car of a route, without loading the whole garage. */
export const useUnitCar = ({ vin, carId }: ZavozCarParams) =>
  useCarsController({ vin, id: carId, search: vin, lsCarsTakeCount: 1 }).currentClientCar;

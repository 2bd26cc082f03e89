import { useCarsController } from '@/features/cars/useCarsController';

import type { ZavozCarParams } from '../routeParams';

/** Finds the car of the route by VIN, without loading the whole garage. */
export const useUnitCar = ({ vin, carId }: ZavozCarParams) =>
  useCarsController({ vin, id: carId, search: vin, lsCarsTakeCount: 1 }).currentClientCar;

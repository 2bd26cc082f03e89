import { useCarsController } from '@/features/cars/useCarsController';

import type { CarWarrantyData } from './CarWarrantyData';
import { getCarWarrantyData } from './getCarWarrantyData';
import { useCarMaintenancesQuery, useMaintenanceRegulationSetQuery } from '../regulationQueries';

/** `localId` is the backend's car id. Null if any data for the warranty is missing. */
export function useCarsWarrantyData(localId?: string, maintenanceSetId = ''): CarWarrantyData | null {
  const car = useCarsController({ localId, includeTelematicsCars: false }).currentClientCar;
  const carId = car?.mainInfo?.id;
  const set = useMaintenanceRegulationSetQuery(carId, maintenanceSetId).data;
  return getCarWarrantyData(car, set, useCarMaintenancesQuery(carId).data, new Date());
}

import type { VehicleBody } from '@/api/telematics/zeltoVehicleRecords';

import type { BackendUserCar, ByVin, ClientCar, ExternalCar } from './ClientCar';

export interface CarSources {
  /** The cars of the dealer system to list: the loaded pages, or the results of a search. */
  lsCars?: ByVin<ExternalCar>;
  allLsCars?: ByVin<ExternalCar>;
  /** All pages of `allLsCars` have loaded, so a missing car is not in the dealer system. */
  areLsCarsComplete?: boolean;
  backendCars?: readonly BackendUserCar[];
  vehicles?: ByVin<VehicleBody>;
  /** VINs of telematics vehicles that are listed even if they are missing in `lsCars`. */
  listedVehicles?: readonly string[];
}

/**
 * Merges the three sources into one list: in the backend's order, then the other cars of the dealer system.
 * Telematics vehicles come before the first backend car without telematics, because the app connects to the
 * first car of the list.
 */
export function mergeCars({
  lsCars = {},
  allLsCars = {},
  areLsCarsComplete = true,
  backendCars = [],
  vehicles = {},
  listedVehicles = [],
}: CarSources): ClientCar[] {
  const backendByVin = new Map(backendCars.map((car) => [car.vin, car]));
  // Setting an existing key of a `Map` keeps its position.
  const list = new Map<string, ClientCar>();

  const createCar = (vin: string): ClientCar | undefined => {
    const isListedVehicle = listedVehicles.includes(vin);
    const lsCar = lsCars[vin] ?? (isListedVehicle ? allLsCars[vin] : undefined);
    const mainInfo = backendByVin.get(vin);
    const authorizationType = vehicles[vin]?.authorizeType;
    if (lsCar) return { ...lsCar, mainInfo, authorizationType };
    if (!isListedVehicle) return undefined;
    const carDescr = vehicles[vin]?.fullName;
    return { vin, carDescr, mainInfo, authorizationType, isTelematicsOnly: areLsCarsComplete };
  };
  const addCar = (vin: string) => {
    const car = createCar(vin);
    if (car) list.set(vin, car);
  };

  let remainingVehicles = listedVehicles;
  const addVehicles = () => {
    remainingVehicles.forEach(addCar);
    remainingVehicles = [];
  };

  for (const { vin, isTelematics } of backendCars) {
    if (lsCars[vin] && !vehicles[vin] && !isTelematics) addVehicles();
    addCar(vin);
  }
  addVehicles();
  return [...list.values(), ...Object.values(lsCars).filter(({ vin }) => !list.has(vin))];
}

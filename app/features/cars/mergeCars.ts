import type { VehicleBody } from '@/api/telematics/zeltoVehicleRecords';

import type { BackendUserCar, ByVin, ClientCar, ExternalCar } from './ClientCar';

export interface CarSources {
  /** The dealer system's cars to list: its first pages, or the results of a search. */
  lsCars?: ByVin<ExternalCar>;
  allLsCars?: ByVin<ExternalCar>;
  /** Whether a car that is missing in `allLsCars` is unknown to every dealer. */
  areLsCarsComplete?: boolean;
  backendCars?: readonly BackendUserCar[];
  vehicles?: ByVin<VehicleBody>;
  /** The telematics vehicles to list even if `lsCars` lacks them. */
  listedVehicles?: readonly string[];
}

/**
 * One list of the three sources: in the backend's order, with the telematics vehicles before its first car
 * without telematics, then the dealer system's other cars. The telematics connect to the first car.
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
  // A map keeps the place at which a car was first met.
  const list = new Map<string, ClientCar>();

  const describe = (vin: string): ClientCar | undefined => {
    const isListedVehicle = listedVehicles.includes(vin);
    const lsCar = lsCars[vin] ?? (isListedVehicle ? allLsCars[vin] : undefined);
    const mainInfo = backendByVin.get(vin);
    const authorizationType = vehicles[vin]?.authorizeType;
    if (lsCar) return { ...lsCar, mainInfo, authorizationType };
    if (!isListedVehicle) return undefined;
    const carDescr = vehicles[vin]?.fullName;
    return { vin, carDescr, mainInfo, authorizationType, isTelematicsOnly: areLsCarsComplete };
  };
  const place = (vin: string) => {
    const car = describe(vin);
    if (car) list.set(vin, car);
  };

  let unplacedVehicles = listedVehicles;
  const placeVehicles = () => {
    unplacedVehicles.forEach(place);
    unplacedVehicles = [];
  };

  for (const { vin, isTelematics } of backendCars) {
    if (lsCars[vin] && !vehicles[vin] && !isTelematics) placeVehicles();
    place(vin);
  }
  placeVehicles();
  return [...list.values(), ...Object.values(lsCars).filter(({ vin }) => !list.has(vin))];
}

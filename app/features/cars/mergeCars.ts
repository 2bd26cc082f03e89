import type { VehicleBody } from '@/api/telematics/zeltoVehicleRecords';

import type { BackendUserCar, ByVin, ClientCar, ExternalCar } from './ClientCar';

export interface CarSources {
  lsCars?: ByVin<ExternalCar>;
  backendCars?: readonly BackendUserCar[];
  vehicles?: ByVin<VehicleBody>;
  /** Lists also the telematics vehicles that the dealer system does not know. */
  includeTelematicsCars?: boolean;
  /** The dealer system does the searching, so a search hides those vehicles, but for the active one. */
  search?: string;
  activeVIN?: string | null;
}

/**
 * One list of the three sources: in the backend's order, with the telematics vehicles before its first car
 * without telematics, then the dealer system's other cars. The telematics connect to the first car.
 */
export function mergeCars({
  lsCars = {},
  backendCars = [],
  vehicles = {},
  includeTelematicsCars = false,
  search,
  activeVIN,
}: CarSources): ClientCar[] {
  const backendByVin = new Map(backendCars.map((car) => [car.vin, car]));
  // A map keeps the place at which a car was first met.
  const list = new Map<string, ClientCar>();

  const describe = (vin: string): ClientCar | undefined => {
    const lsCar = lsCars[vin];
    const vehicle = vehicles[vin];
    const authorizationType = vehicle?.authorizeType;
    if (lsCar) return { ...lsCar, mainInfo: backendByVin.get(vin), authorizationType };
    const isListed = vehicle && includeTelematicsCars && (!search || vin === activeVIN);
    return isListed ? { vin, carDescr: vehicle.fullName, authorizationType } : undefined;
  };
  const place = (vin: string) => {
    const car = describe(vin);
    if (car) list.set(vin, car);
  };

  let unplacedVehicles = includeTelematicsCars ? Object.keys(vehicles) : [];
  const placeVehicles = () => {
    unplacedVehicles.forEach(place);
    unplacedVehicles = [];
  };

  const hasLsCars = Object.keys(lsCars).length > 0;
  for (const { vin, isTelematics } of hasLsCars ? backendCars : []) {
    if (lsCars[vin] && !vehicles[vin] && !isTelematics) placeVehicles();
    place(vin);
  }
  placeVehicles();
  return [...list.values(), ...Object.values(lsCars).filter(({ vin }) => !list.has(vin))];
}

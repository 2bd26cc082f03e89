import type { VehicleBody } from '@/api/telematics/zeltoVehicleRecords';

import type { BackendUserCar, ByVin, ClientCar, ExternalCar } from './ClientCar';

export interface CarSources {
  /** The dealer system's cars that are to be listed: its first pages, or what a search has found. */
  lsCars?: ByVin<ExternalCar>;
  /** All that is known of the dealer system's cars, also beyond those pages. */
  knownLsCars?: ByVin<ExternalCar>;
  /** Whether a car that is not among them may still come. */
  knownLsCarsAre?: 'loading' | 'cut' | 'complete';
  backendCars?: readonly BackendUserCar[];
  vehicles?: ByVin<VehicleBody>;
  /** Lists also the telematics vehicles that are not among `lsCars`. */
  includeTelematicsCars?: boolean;
}

/**
 * One list of the three sources: in the backend's order, with the telematics vehicles before its first car
 * without telematics, then the dealer system's other cars. The telematics connect to the first car.
 */
export function mergeCars({
  lsCars = {},
  knownLsCars = lsCars,
  knownLsCarsAre = 'complete',
  backendCars = [],
  vehicles = {},
  includeTelematicsCars = false,
}: CarSources): ClientCar[] {
  const backendByVin = new Map(backendCars.map((car) => [car.vin, car]));
  // A map keeps the place at which a car was first met.
  const list = new Map<string, ClientCar>();

  const describe = (vin: string): ClientCar | undefined => {
    const vehicle = vehicles[vin];
    const isListedVehicle = !!vehicle && includeTelematicsCars;
    const lsCar = lsCars[vin] ?? (isListedVehicle ? knownLsCars[vin] : undefined);
    const mainInfo = backendByVin.get(vin);
    const authorizationType = vehicle?.authorizeType;
    if (lsCar) return { ...lsCar, mainInfo, authorizationType };
    // Until somebody has told whose car it is, an owner's would look like a stranger's.
    if (!isListedVehicle || (!mainInfo && knownLsCarsAre === 'loading')) return undefined;
    const isTelematicsOnly = mainInfo ? mainInfo.lsCarTypeId == null : knownLsCarsAre === 'complete';
    return { vin, carDescr: vehicle.fullName, mainInfo, authorizationType, isTelematicsOnly };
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

  for (const { vin, isTelematics } of backendCars) {
    if (lsCars[vin] && !vehicles[vin] && !isTelematics) placeVehicles();
    place(vin);
  }
  placeVehicles();
  return [...list.values(), ...Object.values(lsCars).filter(({ vin }) => !list.has(vin))];
}

import { brandNames } from './brands';
import { carColors, findModel } from './carModels';
import { type Car, yearsAgo } from './cars';
import { FLEET_OWNER_ID, fleetClients } from './users';

const ARVEL_CARS = 100;
const LUNARO_CARS = 20;

const unregistered = { ownerId: null, name: '' };

/** Special cars by number. The first ten show every case that a fleet can have. */
const peculiarities: Record<number, Partial<Car>> = {
  1: { isPrimary: true, name: 'Директорский', telematics: { system: 'zelto', unitId: 'zelto-71001' } },
  2: { hasPurchaseSurvey: true, ...yearsAgo(0.03), mileage: 340 },
  // The VIN ends with the client's login.
  3: { isOwnedByOther: true },
  4: { ...unregistered, plate: '', connectableTo: null },
  5: { hasRecall: true },
  // Belongs neither to the client nor, by its VIN, to the login.
  7: { ...unregistered, isOwnedByOther: true },
  9: unregistered,
  // Together with `fleetServiceBooks`. 11: maintenance is due soon. 12: one was missed. 13 and 14: warranty
  // has ended, with all maintenances done and with some missing.
  11: { ...yearsAgo(0.96), mileage: 9400 },
  12: { ...yearsAgo(2.3), mileage: 23_500 },
  13: { ...yearsAgo(3.4), mileage: 35_200 },
  14: { ...yearsAgo(3.4), mileage: 41_800 },
  // This model family has its own warranty terms.
  15: { ...yearsAgo(0.5), mileage: 5300, familyId: 8, versionId: 801, name: 'ARVEL X8 №15' },
  103: unregistered,
};

function createFleetCar(number: number): Car {
  const isArvel = number <= ARVEL_CARS;
  const model = findModel((isArvel ? [14, 12] : [25, 23])[number % 2]!);
  const serial = 1000 + number;
  return {
    vin: `${isArvel ? 'XAV' : 'XLN'}${model.name}F00P000${serial}`,
    ownerId: FLEET_OWNER_ID,
    backendId: `2b8c1f04-7f0e-4f59-8a34-5c1f6b9a${serial}`,
    name: `${brandNames[model.brandId]} ${model.name} №${number}`,
    isPrimary: false,
    dealer: { carId: 70_000 + serial, clientId: fleetClients[isArvel ? 'arvel' : 'lunaro'].id },
    brandId: model.brandId,
    familyId: model.familyId,
    versionId: model.versions[0]!.id,
    colorId: carColors[number % carColors.length]!.id,
    ...yearsAgo(0.3 + (number % 12) / 5),
    plate: `Т${String(number).padStart(3, '0')}ТТ777`,
    mileage: 4000 + (number % 12) * 5150,
    hasRecall: false,
    telematics: null,
    connectableTo: number % 4 === 0 ? null : 'zelto',
    position: { latitude: 55.7 + (number % 10) / 2000, longitude: 37.5 + Math.floor(number / 10) / 2000 },
    ...peculiarities[number],
  };
}

/** The fleet owner's cars in the dealer system, and one that only the telematics platform knows. */
export function createFleet(): Car[] {
  const count = ARVEL_CARS + LUNARO_CARS;
  const telematicsOnly: Car = {
    ...createFleetCar(count + 1),
    dealer: null,
    telematics: { system: 'zelto', unitId: 'zelto-71121' },
  };
  const [first, ...others] = Array.from({ length: count }, (_, index) => createFleetCar(index + 1));
  return [first!, telematicsOnly, ...others];
}

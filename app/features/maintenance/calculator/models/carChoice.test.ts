/*
 * Checks how a version is matched by id or description, and which form fields survive when another
 * car is chosen. The choosing functions return partial changes, so the tests spread them over a
 * filled form and compare just the fields that a case names.
 */
import { chooseFoundCar, chooseOwnCar, matchVersion } from './carChoice';
import { getCalculatorDefaultValues } from '../calculatorForm';

const version = (VersionId: number, Descr: string) => ({ VersionId, Descr });
/**
 * The order matters, as the first match wins: id 2 with the name "X12 Comfort" gives version 1.
 * "1.5 (T" has characters that must be escaped in a pattern, or it would match "105 (T". The empty
 * description can match by id only.
 */
const versions = [
  version(1, 'Comfort'),
  version(2, 'Prestige'),
  version(3, 'Люкс'),
  version(4, '1.5 (T'),
  version(5, ''),
];

test.each([
  [2, 'X12 Comfort', 1],
  [9, 'X12 COMFORT 1.5T', 1],
  [9, 'X12 Comfortline', undefined],
  [9, 'X12 Люкс', undefined],
  [3, 'X12 Люкс', 3],
  [9, 'X12 1.5 (T', 4],
  [9, 'X12 105 (T', undefined],
  [5, undefined, 5],
])('id %s and name %s match version %s', (id, name, expected) => {
  expect(matchVersion(versions, id, name)?.VersionId).toBe(expected);
});

/**
 * Id 9 is in neither family, which forces the fallback to the version of the form. Version 2
 * exists in family 12 but not in 14.
 */
const families = [
  { FamilyId: 12, BrandId: 301, Descr: 'X12', CarVersions: versions },
  { FamilyId: 14, BrandId: 301, Descr: 'X14', CarVersions: [version(7, 'City')] },
];
const own = {
  vin: 'OWN',
  carId: 70,
  modelId: 12,
  versionId: 2,
  licensePlate: 'А101АА77',
  toTypeId: 5,
  serviceBookId: 6,
};
const form = { ...getCalculatorDefaultValues(), ...own };
const noCar = { carId: null, licensePlate: '', toTypeId: null, serviceBookId: null };

test.each([
  ['the chosen car keeps all fields', { vin: 'OWN', familyId: 12, versionId: 2 }, own],
  [
    'another car clears the fields of the chosen car',
    { vin: 'NEW', familyId: 12, versionId: 1 },
    { ...noCar, vin: 'NEW', versionId: 1 },
  ],
  [
    'an unknown version keeps the chosen version of the same family',
    { vin: 'NEW', familyId: 12, versionId: 9 },
    { versionId: 2 },
  ],
  [
    'an unknown version clears the chosen version of another family',
    { vin: 'NEW', familyId: 14, versionId: 9 },
    { modelId: 14, versionId: null },
  ],
])('search by VIN: %s', (_name, found, expected) => {
  expect({ ...form, ...chooseFoundCar(found, families, form) }).toMatchObject(expected);
});

test.each([
  [
    { versionId: 7, licensePlate: 'В202ВВ77' },
    { carId: 71, vin: 'TWO', versionId: 7, licensePlate: 'В202ВВ77', toTypeId: null },
  ],
  [{ versionId: 9 }, { carId: 71, versionId: null, licensePlate: '' }],
  [
    { carId: 70, versionId: 7 },
    { carId: 70, licensePlate: own.licensePlate },
  ],
  [{}, { ...noCar, vin: '', modelId: 14, versionId: null }],
])("choosing the user's own car with %j", (fields, expected) => {
  // Car 71 differs from car 70 in the form, so the old plate is cleared. The case that sets
  // `carId` to 70 keeps it, although the car brings no plate.
  const car = { vin: 'TWO', carId: 71, brandId: 301, familyId: 14, ...fields };
  expect({ ...form, ...chooseOwnCar(car, families, form) }).toMatchObject(expected);
});

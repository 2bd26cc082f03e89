import type { LSCalculatorCarFamily, LSCalculatorCarVersion } from '@/api/garage/calculatorRecords';
import type { ClientCar } from '@/features/cars/ClientCar';
import { BrandNames } from '@/services/constants/brands';
import { licensePlatePattern } from '@/services/constants/validationRules';

import { type CalculatorTOFormValues, type FormChanges, NO_TYPE } from '../calculatorForm';

type Families = readonly LSCalculatorCarFamily[] | undefined;

const containsWords = (name: string, words: string) =>
  new RegExp(`\\b${words.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&')}\\b`, 'i').test(name);

/** Finds the first version with this id, or whose description is part of the name. */
export const matchVersion = (
  versions: readonly LSCalculatorCarVersion[],
  id: number,
  name: string | null | undefined,
) =>
  versions.find(
    ({ VersionId, Descr }) => VersionId === id || (!!name && !!Descr && containsWords(name, Descr)),
  );

/** Without a match, the version of the form is kept if the family has it. */
function chooseVersion(
  family: LSCalculatorCarFamily | undefined,
  id: number,
  name: string | null | undefined,
  currentId: number | null,
) {
  const versions = family?.CarVersions ?? [];
  return (
    (matchVersion(versions, id, name) ?? versions.find(({ VersionId }) => VersionId === currentId))
      ?.VersionId ?? null
  );
}

export const chooseModel = (modelId: number | null): FormChanges => ({
  modelId,
  versionId: null,
  carId: null,
  vin: '',
  licensePlate: '',
  ...NO_TYPE,
});

/** Clears what the user has typed for the previous car. */
const NO_USAGE = { usageYears: null, mileage: null } satisfies FormChanges;

/** `families` must be of the car's brand. If the car has no version, only its model is chosen. */
export function chooseOwnCar(car: ClientCar, families: Families, form: CalculatorTOFormValues): FormChanges {
  const modelId = car.familyId ?? null;
  const brand = BrandNames[Number(car.brandId)] || null;
  if (!car.versionId) return { ...chooseModel(modelId), brand };

  const family = families?.find(({ FamilyId, BrandId }) => FamilyId === modelId && BrandId === car.brandId);
  const plate = car.licensePlate ?? '';
  const isAnotherCar = !car.carId || car.carId !== form.carId;
  return {
    modelId,
    brand,
    carId: car.carId ?? null,
    versionId: chooseVersion(family, car.versionId, car.carDescr, form.versionId),
    vin: car.vin,
    ...(isAnotherCar && { licensePlate: '', ...NO_USAGE }),
    ...(licensePlatePattern.test(plate) && { licensePlate: plate }),
    ...NO_TYPE,
  };
}

export interface FoundCar {
  vin: string;
  familyId: number;
  versionId: number;
  /** The version's name in the content service. */
  versionName?: string;
}

export function chooseFoundCar(
  found: FoundCar,
  families: Families,
  form: CalculatorTOFormValues,
): FormChanges {
  const family = families?.find(({ FamilyId }) => FamilyId === found.familyId);
  const versionId = chooseVersion(family, found.versionId, found.versionName, form.versionId);
  const isAnotherCar = !found.vin || found.vin !== form.vin;
  return {
    modelId: found.familyId,
    versionId,
    vin: found.vin,
    vinSearch: found.vin,
    ...(isAnotherCar && { carId: null, licensePlate: '', ...NO_USAGE }),
    ...((isAnotherCar || versionId !== form.versionId) && NO_TYPE),
  };
}

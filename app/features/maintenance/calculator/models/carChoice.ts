import type { LSCalculatorCarFamily, LSCalculatorCarVersion } from '@/api/garage/calculatorRecords';
import type { ClientCar } from '@/features/cars/ClientCar';
import { BrandNames } from '@/services/constants/brands';
import { licensePlatePattern } from '@/services/constants/validationRules';

import { type CalculatorTOFormValues, type FormChanges, NO_TYPE } from '../calculatorForm';

type Families = readonly LSCalculatorCarFamily[] | undefined;

const holdsWords = (name: string, words: string) =>
  new RegExp(`\\b${words.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&')}\\b`, 'i').test(name);

/** The first version that has the id, or whose description stands in the name. */
export const matchVersion = (
  versions: readonly LSCalculatorCarVersion[],
  id: number,
  name: string | null | undefined,
) =>
  versions.find(({ VersionId, Descr }) => VersionId === id || (!!name && !!Descr && holdsWords(name, Descr)));

/** Without a match the form keeps its version, if the family has it. */
function chooseVersion(
  family: LSCalculatorCarFamily | undefined,
  id: number,
  name: string | null | undefined,
  heldId: number | null,
) {
  const versions = family?.CarVersions ?? [];
  return (
    (matchVersion(versions, id, name) ?? versions.find(({ VersionId }) => VersionId === heldId))?.VersionId ??
    null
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

/** What was typed for another car than the chosen one. */
const NO_USAGE = { usageYears: null, mileage: null } satisfies FormChanges;

/** `families` are those of the car's brand. A car without a version counts as its model. */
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
  /** As the content service calls the version. */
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

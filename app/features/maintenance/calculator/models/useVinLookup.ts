/*
 * Looks up a car by its VIN and writes it to the calculator form. `findCar` asks the garage
 * service for the family and version, `findBrand` finds the brand whose model list has that
 * family, and `chooseFoundCar` turns both into form changes. The VIN and brand that were sent come
 * back with the result, so an answer that no longer fits the form is dropped, whether it is a
 * success or a failure.
 */
import { useState } from 'react';

import type { LSCalculatorCarFamily } from '@/api/garage/calculatorRecords';
import { VersionsApi } from '@/services/backend/registry/content';
import { GarageApi } from '@/services/backend/registry/garage';
import { getFailureText } from '@/services/errors/getFailureText';
import { Refusal } from '@/services/errors/Refusal';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { readPage, readRecord } from '@/services/query/responses';
import { useIsMounted } from '@/services/utils/useIsMounted';
import { useSend } from '@/ui/kit/requests/useSend';
import { BrandConfigEnum } from '@/ui/theme/themeConfig';

import { chooseFoundCar, type FoundCar } from './carChoice';
import { useCalculatorForm } from '../calculatorForm';
import { fetchCalculatorTOModels } from '../queries';

type Families = readonly LSCalculatorCarFamily[] | undefined;

const readVersionName = async (versionId: number, familyId: number) =>
  readPage(await VersionsApi.versionControllerFindMany(1, 0, String(versionId), String(familyId))).data[0]
    ?.name;

async function findCar(vin: string, brand: BrandConfigEnum | null): Promise<FoundCar> {
  // Unlike the others, this operation takes the app's name of the brand, not the dealer system's.
  const response = await GarageApi.v1ServiceMaintenanceCalculatorNewGetCarInfoGet(vin, brand ?? undefined);
  const { ErrorMessage, FamilyId, VersionId, Vin } = readRecord(response);
  // The service's own message comes first. The general VIN text is for an answer that has no
  // message but lacks an id.
  if (ErrorMessage) throw new Refusal(ErrorMessage);
  if (!FamilyId || !VersionId) throw new Refusal(localizedStrings.calculatorTO.modelsStep.vinError);
  // The name only helps to match a version by its description, so failing to load it must not fail
  // the lookup.
  const versionName = await readVersionName(VersionId, FamilyId).catch(() => undefined);
  return { vin: Vin ?? '', familyId: FamilyId, versionId: VersionId, versionName };
}

const brands = [BrandConfigEnum.Arvel, BrandConfigEnum.Lunaro];

/** Finds the brand of the model family. The VIN may belong to a car of the other brand. */
async function findBrand(familyId: number, brand: BrandConfigEnum | null, known: Families) {
  const has = (families: Families) => families?.some(({ FamilyId }) => FamilyId === familyId);
  // The models may still be loading.
  const models = known ?? (await fetchCalculatorTOModels(brand));
  // The current brand is tried first, and the other list is fetched only if the family isn't
  // there. The matching list is returned with the brand, because the version must be looked for in
  // that list. Without a brand, both entries of `brands` are tried.
  if (has(models)) return { brand, models };
  for (const other of brands.filter((name) => name !== brand)) {
    const families = await fetchCalculatorTOModels(other);
    if (has(families)) return { brand: other, models: families };
  }
  throw new Refusal(localizedStrings.calculatorTO.modelsStep.vinError);
}

/** Fills in the car for the typed VIN, unless the user has changed the VIN or the brand since. */
export function useVinLookup(models: Families, onFound: () => void) {
  const { getValues, change } = useCalculatorForm();
  const isMounted = useIsMounted();
  const [error, setError] = useState('');
  // `getValues` reads the form at the moment of the call, not the values of an earlier render, so
  // edits made during the request are noticed.
  const isCurrent = (vin: string, brand: BrandConfigEnum | null) =>
    isMounted() && getValues('vinSearch') === vin && getValues('brand') === brand;

  const lookUp = async (vin: string, brand: BrandConfigEnum | null) => {
    const car = await findCar(vin, brand);
    return { car, ...(await findBrand(car.familyId, brand, models)) };
  };
  const { send, isSending } = useSend(lookUp, {
    onFailure: (failure, ...request) => isCurrent(...request) && setError(getFailureText(failure)),
    onSuccess: (found, ...request) => {
      if (!isCurrent(...request)) return;
      // The form must be filled before `onFound` shows the next step, which reads the model and
      // brand from it.
      change({ ...chooseFoundCar(found.car, found.models, getValues()), brand: found.brand });
      onFound();
    },
  });

  return {
    error,
    isLookingUp: isSending,
    clearError: () => setError(''),
    lookUp: () => {
      setError('');
      // These arguments reach both callbacks as `request`, where `isCurrent` compares them with
      // the form.
      void send(getValues('vinSearch'), getValues('brand'));
    },
  };
}

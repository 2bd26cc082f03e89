import { useState } from 'react';

import type { LSCalculatorCarFamily } from '@/api/garage/calculatorRecords';
import { VersionsApi } from '@/services/backend/registry/content';
import { GarageApi } from '@/services/backend/registry/garage';
import { getFailureText } from '@/services/errors/getFailureText';
import { Refusal } from '@/services/errors/Refusal';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { readPage, readRecord } from '@/services/query/answers';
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
  // This operation alone takes the app's own word for the brand.
  const answer = await GarageApi.v1ServiceMaintenanceCalculatorNewGetCarInfoGet(vin, brand ?? undefined);
  const { ErrorMessage, FamilyId, VersionId, Vin } = readRecord(answer);
  if (ErrorMessage) throw new Refusal(ErrorMessage);
  if (!FamilyId || !VersionId) throw new Refusal(localizedStrings.calculatorTO.modelsStep.vinError);
  const versionName = await readVersionName(VersionId, FamilyId).catch(() => undefined);
  return { vin: Vin ?? '', familyId: FamilyId, versionId: VersionId, versionName };
}

const brands = [BrandConfigEnum.Arvel, BrandConfigEnum.Lunaro];

/** A VIN may be that of the other brand, whose models are then the ones to choose from. */
async function findBrand(familyId: number, brand: BrandConfigEnum | null, known: Families) {
  const has = (families: Families) => families?.some(({ FamilyId }) => FamilyId === familyId);
  // The VIN can be typed before the models have come.
  const models = known ?? (await fetchCalculatorTOModels(brand));
  if (has(models)) return { brand, models };
  for (const other of brands.filter((name) => name !== brand)) {
    const families = await fetchCalculatorTOModels(other);
    if (has(families)) return { brand: other, models: families };
  }
  throw new Refusal(localizedStrings.calculatorTO.modelsStep.vinError);
}

/** Puts the car of the typed VIN into the form. An answer counts only while its question still stands there. */
export function useVinLookup(models: Families, onFound: () => void) {
  const { getValues, change } = useCalculatorForm();
  const isMounted = useIsMounted();
  const [error, setError] = useState('');
  const isAsked = (vin: string, brand: BrandConfigEnum | null) =>
    isMounted() && getValues('vinSearch') === vin && getValues('brand') === brand;

  const lookUp = async (vin: string, brand: BrandConfigEnum | null) => {
    const car = await findCar(vin, brand);
    return { car, ...(await findBrand(car.familyId, brand, models)) };
  };
  const { send, isSending } = useSend(lookUp, {
    onFailure: (failure, ...question) => isAsked(...question) && setError(getFailureText(failure)),
    onSuccess: (found, ...question) => {
      if (!isAsked(...question)) return;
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
      void send(getValues('vinSearch'), getValues('brand'));
    },
  };
}

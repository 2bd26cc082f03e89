import { useState } from 'react';

import type { LSCalculatorCarFamily } from '@/api/garage/calculatorRecords';
import { VersionsApi } from '@/services/backend/registry/content';
import { GarageApi } from '@/services/backend/registry/garage';
import { Refusal } from '@/services/errors/Refusal';
import { getFailureText } from '@/services/errors/requestErrorText';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { readPage, readRecord } from '@/services/query/answers';
import { useIsMounted } from '@/services/utils/useIsMounted';
import { useSend } from '@/ui/kit/requests/useSend';
import type { BrandConfigEnum } from '@/ui/theme/themeConfig';

import { chooseFoundCar, type FoundCar } from './carChoice';
import { useCalculatorForm } from '../calculatorForm';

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

/** Puts the car of the typed VIN into the form. An answer counts only while its question still stands there. */
export function useVinLookup(models: readonly LSCalculatorCarFamily[] | undefined, onFound: () => void) {
  const { getValues, change } = useCalculatorForm();
  const isMounted = useIsMounted();
  const [error, setError] = useState('');
  const isAsked = (vin: string, brand: BrandConfigEnum | null) =>
    isMounted() && getValues('vinSearch') === vin && getValues('brand') === brand;

  const { send, isSending } = useSend(findCar, {
    onFailure: (failure, ...question) => isAsked(...question) && setError(getFailureText(failure)),
    onSuccess: (found, ...question) => {
      if (!isAsked(...question)) return;
      change(chooseFoundCar(found, models, getValues()));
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

import { useRef, useState } from 'react';
import type { UseFormReturn } from 'react-hook-form';

import { SalesApi } from '@/services/backend/registry/sales';
import { VIN_LENGTH } from '@/services/constants/validationRules';
import { MalformedResponseError } from '@/services/query/responses';
import { useLatestCheck } from '@/services/query/useLatestCheck';
import { getLSBrandEnv } from '@/services/utils/brands';

import type { AddCarValues } from './addCarForm';

interface VinCheckResult {
  /** Why the service rejects the VIN. */
  error?: string;
  /** The VIN in the service's spelling, followed by the car's name. */
  info?: string;
}

async function checkVin(brand: string, vin: string): Promise<VinCheckResult> {
  const response = await SalesApi.v1CheckInfoValidateVinNumberGet(getLSBrandEnv(brand), vin);
  if (response.data?.ErrorInfo) return { error: response.data.ErrorInfo };
  if (response.data?.UserInfo) return { info: response.data.UserInfo };
  throw new MalformedResponseError('UserInfo or ErrorInfo', response);
}

/** Checks the form's VIN with the sales service. After a failed request, the previous result stays. */
export function useVinCheck({ getValues, setValue }: UseFormReturn<AddCarValues>) {
  const [result, setResultState] = useState<VinCheckResult>({});
  const latest = useRef(result);
  const setResult = (next: VinCheckResult) => {
    latest.current = next;
    setResultState(next);
  };
  const { checkNow, discard } = useLatestCheck((vin) => checkVin(getValues('brand'), vin), {
    onOutcome: (outcome) => {
      if (outcome.status === 'failed') return;
      setResult(outcome.result);
      const knownVin = outcome.result.info?.split(' ')[0];
      if (knownVin?.length === VIN_LENGTH) setValue('vIN', knownVin, { shouldValidate: true });
    },
  });

  const restart = () => {
    const vin = getValues('vIN');
    setResult({});
    if (vin.length >= VIN_LENGTH) void checkNow(vin);
    else discard();
  };

  return {
    ...result,
    /** For callbacks of dialogs: the result may have changed since the render that opened the dialog. */
    getInfo: () => latest.current.info,
    check: () => checkNow(getValues('vIN')),
    handleVinChange: restart,
    /** The VIN may have been rejected because the brand was wrong, so check it again. */
    handleBrandChange: () => {
      if (!result.info) restart();
    },
  };
}

import { useRef, useState } from 'react';
import type { UseFormReturn } from 'react-hook-form';

import { SalesApi } from '@/services/backend/registry/sales';
import { VIN_LENGTH } from '@/services/constants/validationRules';
import { UnexpectedAnswerError } from '@/services/query/answers';
import { useNewestAnswer } from '@/services/query/useNewestAnswer';
import { getLSBrandEnv } from '@/services/utils/brands';

import type { AddCarValues } from './addCarForm';

interface VinVerdict {
  /** Why the service does not take the VIN. */
  error?: string;
  /** The VIN as the service writes it, then what car it is. */
  info?: string;
}

async function fetchVerdict(brand: string, vin: string): Promise<VinVerdict> {
  const answer = await SalesApi.v1CheckInfoValidateVinNumberGet(getLSBrandEnv(brand), vin);
  if (answer.data?.ErrorInfo) return { error: answer.data.ErrorInfo };
  if (answer.data?.UserInfo) return { info: answer.data.UserInfo };
  throw new UnexpectedAnswerError('a verdict', answer);
}

/** Has the sales service verify the form's VIN. A check that fails leaves the last verdict as it is. */
export function useVinCheck({ getValues, setValue }: UseFormReturn<AddCarValues>) {
  const [verdict, showVerdict] = useState<VinVerdict>({});
  const latest = useRef(verdict);
  const setVerdict = (next: VinVerdict) => {
    latest.current = next;
    showVerdict(next);
  };
  const { ask, forget } = useNewestAnswer((vin) => fetchVerdict(getValues('brand'), vin), {
    onOutcome: (outcome) => {
      if (outcome.status === 'failed') return;
      setVerdict(outcome.answer);
      const knownVin = outcome.answer.info?.split(' ')[0];
      if (knownVin?.length === VIN_LENGTH) setValue('vIN', knownVin, { shouldValidate: true });
    },
  });

  const restart = () => {
    const vin = getValues('vIN');
    setVerdict({});
    if (vin.length >= VIN_LENGTH) void ask(vin);
    else forget();
  };

  return {
    ...verdict,
    /** For a dialog's button: an answer may have come since the dialog opened. */
    getInfo: () => latest.current.info,
    check: () => ask(getValues('vIN')),
    handleVinChange: restart,
    /** A VIN is refused under the wrong brand, too: the right one gives it another chance. */
    handleBrandChange: () => {
      if (!verdict.info) restart();
    },
  };
}

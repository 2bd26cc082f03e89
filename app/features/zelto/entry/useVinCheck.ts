import { useQuery } from '@tanstack/react-query';

import { CheckVinZeltoBodyAttributesEnum } from '@/api/telematics/enumerations';
import { ZeltoTelematicsVehicleApi } from '@/services/backend/registry/telematics';
import { lengthValidationRule, VIN_LENGTH } from '@/services/constants/validationRules';
import { getFailureText } from '@/services/errors/getFailureText';
import { useLocale } from '@/services/locale/useLocale';
import { readRecord } from '@/services/query/responses';
import { useQueryState } from '@/services/query/useQueryState';

const { Connected, NonConnected } = CheckVinZeltoBodyAttributesEnum;

export interface VinCheck {
  isChecking?: boolean;
  isAvailable?: boolean;
  error?: string;
  /** Defined if the check has failed. */
  retry?: () => void;
}

/** Checks whether telematics can be activated for the car. Sends no request without a VIN. */
export function useVinCheck(vin: string | undefined): VinCheck {
  const { telematics } = useLocale().translations;
  const { vinNotConnected, vinNotFound } = telematics.activation;
  const lengthVerdict = lengthValidationRule(VIN_LENGTH).validate?.(vin ?? '');
  const query = useQuery({
    queryKey: ['zelto-telematics', vin, 'vin-check'],
    queryFn: async () =>
      readRecord(await ZeltoTelematicsVehicleApi.zeltoVehicleControllerCheckVin(vin ?? '')),
    enabled: vin?.length === VIN_LENGTH,
    gcTime: 0,
  });
  const { status, failure, retry } = useQueryState(query);

  if (typeof lengthVerdict === 'string') return { error: lengthVerdict };
  if (status === 'loading') return { isChecking: true };
  if (status === 'offline') return { error: getFailureText() };
  if (status === 'failed') return { error: getFailureText(failure, vinNotFound), retry };
  const attributes = query.data?.body?.attributes;
  if (attributes === Connected) return { isAvailable: true };
  return { error: attributes === NonConnected ? vinNotConnected : vinNotFound };
}

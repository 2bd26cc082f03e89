import type { TokenClaims } from '@/services/auth/tokens/tokenClaims';
import { getUserMarketingFields } from '@/services/marketing/getUserMarketingFields';
import { formatMindboxYear } from '@/services/marketing/mindboxFormats';

import type { ClientCar } from './ClientCar';

/** Body of a marketing operation about a car and its owner. `fields` can overwrite the common fields. */
export const getCarMarketingBody = (
  car: ClientCar | undefined,
  user: TokenClaims | null | undefined,
  fields: Record<string, unknown>,
) => ({
  customerAction: {
    customFields: {
      carProductionYear: car?.productionYear,
      dateGuaranteeStarts: car?.warrantyBeginDate,
      dateOfPurchase: car?.warrantyBeginDate,
      ...getUserMarketingFields(user),
      iDOfCar: car?.carId,
      iDOfCarModel: car?.familyId,
      iDOfComplectation: car?.versionId,
      licensePlateNumber: car?.licensePlate,
      namOOfTheCar: car?.carDescr,
      productionYear: formatMindboxYear(car?.productionYear),
      vIN: car?.vin,
      ...fields,
    },
  },
  customer: { ids: { clientID: user?.sub } },
});

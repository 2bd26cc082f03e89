import type { TokenClaims } from '@/services/auth/tokens/tokenClaims';
import { formatMindboxPhone, formatMindboxYear } from '@/services/marketing/mindboxFormats';

import type { ClientCar } from './ClientCar';

/** Body of a marketing operation about a car and its owner; `fields` are the operation's own, and win. */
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
      email: user?.ext.email,
      iDOfCar: car?.carId,
      iDOfCarModel: car?.familyId,
      iDOfComplectation: car?.versionId,
      licensePlateNumber: car?.licensePlate,
      name: user?.ext.first_name,
      namOOfTheCar: car?.carDescr,
      patronymic: user?.ext.middle_name,
      phone: formatMindboxPhone(user?.ext.phone),
      productionYear: formatMindboxYear(car?.productionYear),
      surname: user?.ext.last_name,
      vIN: car?.vin,
      ...fields,
    },
  },
  customer: { ids: { clientID: user?.sub } },
});

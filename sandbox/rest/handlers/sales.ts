/*
 * Lists a brand's models for a test drive and checks a VIN against a brand. Both read the brand
 * from the query, and neither saves anything.
 */
import { DefaultApi } from '@/api/sales/DefaultApi';

import { brandNames } from '../../data/brands';
import { carModels } from '../../data/carModels';
import { describeCar } from '../dealerCars';
import { judgeVin, readBrand } from '../dealerSystem';
import { handlersFor } from '../handler';

export const handlers = handlersFor(DefaultApi, {
  v1GetInfoGetCarModelListForTestdriveGet: ({ query }) =>
    carModels
      .filter((model) => model.brandId === readBrand(query))
      .map(({ familyId, name }) => ({ CarModelId: familyId, CarModelName: name })),

  /** The answer begins with the VIN as the service writes it. */
  v1CheckInfoValidateVinNumberGet: ({ world, query }) => {
    const vin = query.get('vin')?.toUpperCase() ?? '';
    const brandId = readBrand(query);
    const ErrorInfo = judgeVin(vin, brandId);
    if (ErrorInfo) return { ErrorInfo };
    // A VIN unknown to the world is no error here: the answer then names the brand instead of the
    // car and its year.
    const car = world.cars.find((known) => known.vin === vin);
    return { UserInfo: `${vin} ${car ? `${describeCar(car)}, ${car.year}` : brandNames[brandId]}` };
  },
});

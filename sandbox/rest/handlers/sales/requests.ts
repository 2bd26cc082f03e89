/*
 * Takes requests for a test drive or a call, lists the models for a test drive and checks a VIN.
 * Both kinds of request go through `takeRequest`, which appends them to `world.dealerRequests`
 * under their `kind`. The two kinds differ in how the brand is read from the query.
 */
import { DefaultApi } from '@/api/sales/DefaultApi';
import type { TestdriveRequest } from '@/api/sales/requestRecords';

import { brandNames } from '../../../data/brands';
import { carModels } from '../../../data/carModels';
import { describeCar } from '../../dealerCars';
import { findVinError, readBrand } from '../../dealerSystem';
import { readRecord } from '../../findOrRefuse';
import { handlersFor, type RestCall } from '../../routing/handler';

/** Saves a request for a call or a test drive. Errors have status 200. */
function takeRequest(kind: string, { world, body }: RestCall, brandId: number) {
  const request = readRecord<TestdriveRequest>(body);
  const { ClientDescription, ClientPhone = '', DealerPointId, CarModelId } = request;
  // Punctuation in the phone doesn't matter, only the count of 11 digits; a name of spaces alone
  // is rejected.
  if (!ClientDescription?.trim() || ClientPhone.replace(/\D/g, '').length !== 11)
    return { ErrorInfo: 'Укажите имя и номер телефона' };
  const dealer = world.dealers.find(({ pointId }) => pointId === DealerPointId);
  // The dealer is optional. An unknown one gives the same error as one of another brand, since
  // `some` is then skipped and yields undefined.
  if (DealerPointId && !dealer?.brandIds.some((id) => id === brandId))
    return { ErrorInfo: 'Дилер не работает с этой маркой' };
  // The model is optional too, but a given one has to exist and belong to this very brand.
  if (CarModelId && !carModels.some((model) => model.familyId === CarModelId && model.brandId === brandId)) {
    return { ErrorInfo: 'У этой марки нет такой модели' };
  }
  world.dealerRequests.push({ kind, brandId, ...request });
  return { UserInfo: 'Заявка принята' };
}

export const handlers = handlersFor(DefaultApi, {
  v1AddRequestTestdrivePost: (call) => takeRequest('testDrive', call, readBrand(call.query)),
  // Here `brand` is the numeric code.
  v1AddRequestCallbackPost: (call) => takeRequest('call', call, Number(call.query.get('brand'))),
  v1GetInfoGetCarModelListForTestdriveGet: ({ query }) =>
    carModels
      .filter((model) => model.brandId === readBrand(query))
      .map(({ familyId, name }) => ({ CarModelId: familyId, CarModelName: name })),

  /** The response starts with the VIN in the format of the service. */
  v1CheckInfoValidateVinNumberGet: ({ world, query }) => {
    const vin = query.get('vin')?.toUpperCase() ?? '';
    const brandId = readBrand(query);
    const ErrorInfo = findVinError(vin, brandId);
    if (ErrorInfo) return { ErrorInfo };
    // A known car adds its description and year after the VIN; otherwise the brand name stands
    // there.
    const car = world.cars.find((known) => known.vin === vin);
    return { UserInfo: `${vin} ${car ? `${describeCar(car)}, ${car.year}` : brandNames[brandId]}` };
  },
});

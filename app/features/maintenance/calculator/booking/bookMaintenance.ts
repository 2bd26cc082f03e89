import type { QueryClient } from '@tanstack/react-query';
import { format } from 'date-fns/format';

import type { LSServiceRecord } from '@/api/garage/serviceRecords';
import { getCarMarketingBody } from '@/features/cars/getCarMarketingBody';
import { AnalyticsFormEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import type { TokenClaims } from '@/services/auth/tokens/tokenClaims';
import { GarageApi } from '@/services/backend/registry/garage';
import { BrandCodesEnum } from '@/services/constants/brands';
import { Refusal } from '@/services/errors/Refusal';
import { executeMindboxOperation } from '@/services/marketing/mindbox';
import {
  formatMindboxDateTime,
  formatMindboxPhone,
  formatMindboxPrice,
} from '@/services/marketing/mindboxFormats';
import { MindboxOperationsEnum } from '@/services/marketing/MindboxOperationsEnum';
import { readOptionalRecord } from '@/services/query/answers';
import { bookAlone } from '@/services/query/bookAlone';
import { makeOnce } from '@/services/query/makeOnce';
import { getFullName } from '@/ui/text/personNames';

import type { BookingSummary } from './useBookingSummary';
import { type BookedVisit, bookVisitOnce } from '../../booking/bookVisitOnce';
import { getAuxiliaryWorksString, getTickedWorkIds } from '../auxiliaryWorks';
import { getSelection } from '../calculatorForm';

function getMarketingBody(
  { values, model, ownCar, carName, type, dealer }: BookingSummary,
  user: TokenClaims | null,
) {
  const now = formatMindboxDateTime(Date.now());
  const price = formatMindboxPrice(values.price);
  return getCarMarketingBody(ownCar, user, {
    additionalWork: getTickedWorkIds(values.auxiliaryWorks),
    applicationDateAndTime: now,
    // This operation has another name for the car's id.
    carID: values.carId,
    iDOfCar: undefined,
    dateAndTime: formatMindboxDateTime(values.date),
    dateOfTheApplication: now,
    dealer: dealer?.Descr,
    dealerID: dealer?.DealerId,
    email: values.email,
    iDOfCarModel: values.modelId,
    iDOfComplectation: values.versionId,
    iDOfServiceBook: values.serviceBookId,
    iDOfTOType: values.toTypeId,
    iDPointOfDealer: values.dealerPointId,
    licensePlateNumber: values.licensePlate,
    mileage: values.mileage === '' ? null : values.mileage,
    modelName: model?.Descr,
    name: values.firstName,
    nameOfTO: type?.Descr,
    namOOfTheCar: ownCar?.carDescr || carName,
    patronymic: values.patronymic,
    phone: formatMindboxPhone(values.phone),
    price,
    region: dealer?.City,
    sum: price,
    surname: values.lastName,
    vIN: values.vin,
  });
}

/**
 * Sends the booking to the dealer system and reports it. Analytics hear of a refused one, too. Gives the visit of a
 * former request, in place of which nothing was sent.
 */
export async function bookMaintenance(
  client: QueryClient,
  summary: BookingSummary,
  user: TokenClaims | null,
): Promise<LSServiceRecord | undefined> {
  const { values, model } = summary;
  const { auxiliaryWorks, carId, price } = values;
  const { dealerPointId, modelId, serviceBookId, toTypeId } = getSelection(values);
  const brandCode = model?.BrandId || BrandCodesEnum.Arvel;
  // The dealer's local time, without a zone.
  const orderDatetime = format(values.date, "yyyy-MM-dd'T'HH:mm:ss");

  const order = async () => {
    const answer = await GarageApi.v1ServiceMaintenanceCalculatorNewCreateMaintenanceOrderPost(
      dealerPointId,
      getFullName(values),
      values.phone,
      values.email,
      values.licensePlate,
      brandCode,
      modelId,
      orderDatetime,
      serviceBookId,
      toTypeId,
      price,
      undefined,
      values.vin,
      carId ?? undefined,
      undefined,
      undefined,
      getAuxiliaryWorksString(auxiliaryWorks),
    );
    void trackAnalyticsEvent(AnalyticsFormEnum.ScheduleMaintenance, {
      dealerPointId,
      brandCode,
      modelId,
      orderDatetime,
      serviceBookId,
      toTypeId,
      price,
      carId,
      auxiliaryWorks,
    });

    // An order may be taken without a word.
    const reply = readOptionalRecord(answer);
    if (reply?.ErrorInfo) throw new Refusal(reply.ErrorInfo);
    return reply;
  };

  // The dealer system lists the visits of the user's own cars alone.
  const outcome = await bookAlone(carId ?? values.vin, () =>
    carId
      ? bookVisitOnce(client, { carId, book: order })
      : makeOnce<BookedVisit>({ make: async () => ({ reply: await order() }) }),
  );
  if (outcome.isEarlier) return outcome.made.record;
  void executeMindboxOperation(MindboxOperationsEnum.ScheduleTO, getMarketingBody(summary, user));
  return undefined;
}

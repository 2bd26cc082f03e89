/*
 * Sends a finished calculator form to the dealer system as a maintenance order and reports it to
 * two other receivers. The order request comes first and is awaited; the analytics event follows
 * as soon as a response arrives, and after that the reply is checked for a refusal. The Mindbox
 * operation comes last, with a body built from the same summary plus the user's token claims.
 * Neither report is awaited, so the caller waits for the order alone.
 */
import { format } from 'date-fns/format';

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
import { makeOnce } from '@/services/query/makeOnce';
import { readOptionalRecord } from '@/services/query/responses';
import { getFullName } from '@/ui/text/personNames';

import type { BookingSummary } from './useBookingSummary';
import { getAuxiliaryWorksString, getTickedWorkIds } from '../auxiliaryWorks';
import { getSelection } from '../calculatorForm';

/**
 * Ids are taken from the form as they are, so one that was not chosen is passed as null, while the
 * order request below gets 0 for it through `getSelection`. Fields of the model, type and dealer
 * are undefined when the summary did not find the object.
 */
function getMarketingBody(
  { values, model, ownCar, carName, type, dealer }: BookingSummary,
  user: TokenClaims | null,
) {
  // Read once, because two fields carry the time of the application and have to agree.
  const now = formatMindboxDateTime(Date.now());
  const price = formatMindboxPrice(values.price);
  return getCarMarketingBody(ownCar, user, {
    additionalWork: getTickedWorkIds(values.auxiliaryWorks),
    applicationDateAndTime: now,
    // In this operation the car's id is called `carID`.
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

/** Books the visit. Analytics also gets bookings that the dealer system rejects. */
export async function bookMaintenance(summary: BookingSummary, user: TokenClaims | null) {
  const { values, model } = summary;
  const { auxiliaryWorks, carId, price } = values;
  // `getSelection` replaces an id that is null with 0, so these four are plain numbers.
  const { dealerPointId, modelId, serviceBookId, toTypeId } = getSelection(values);
  // Arvel also stands in when the model was not found in the loaded list.
  const brandCode = model?.BrandId || BrandCodesEnum.Arvel;
  // The dealer's local time, without a time zone.
  const orderDatetime = format(values.date, "yyyy-MM-dd'T'HH:mm:ss");

  await makeOnce(async () => {
    // The arguments are matched by position. Each `undefined` holds the place of a parameter that
    // gets no value here, so removing one would shift all the values after it.
    const response = await GarageApi.v1ServiceMaintenanceCalculatorNewCreateMaintenanceOrderPost(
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
    // Sent before the reply is examined. If the request itself throws, this line is not reached
    // and no event is sent.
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

    // An accepted order may have an empty response.
    const reply = readOptionalRecord(response);
    // The dealer system can answer without a failed request and still refuse; the reason is then
    // in `ErrorInfo`.
    if (reply?.ErrorInfo) throw new Refusal(reply.ErrorInfo);
  });
  void executeMindboxOperation(MindboxOperationsEnum.ScheduleTO, getMarketingBody(summary, user));
}

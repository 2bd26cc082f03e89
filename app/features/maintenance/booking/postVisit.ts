import { format } from 'date-fns/format';

import type { LSServiceCategory } from '@/api/garage/serviceRecords';
import type { ExternalDealerResponse } from '@/api/users/ExternalDealersApi';
import type { ClientCar } from '@/features/cars/ClientCar';
import { getCarMarketingBody } from '@/features/cars/getCarMarketingBody';
import type { TokenClaims } from '@/services/auth/tokens/tokenClaims';
import { GarageApi } from '@/services/backend/registry/garage';
import { formatMindboxDateTime } from '@/services/marketing/mindboxFormats';
import { readOptionalRecord } from '@/services/query/responses';

/** The dealer system's code for requests from the app. */
export const CONTACT_TYPE_ID = 4;

export interface VisitRequest {
  car: ClientCar;
  licensePlate: string;
  mileage?: string | number;
  date: Date;
  category: Pick<LSServiceCategory, 'CategoryId'> & Partial<LSServiceCategory>;
  location?: ExternalDealerResponse | null;
  comment: string;
}

/**
 * The request contains no dealer: the dealer system always books at the personal dealer. It has rejected the visit if
 * the response contains `ErrorInfo`.
 */
export const postVisit = async ({ car, licensePlate, mileage, date, category, comment }: VisitRequest) =>
  readOptionalRecord(
    await GarageApi.v1ServiceRecordPost(
      car.carId,
      licensePlate,
      mileage,
      format(date, 'dd.MM.yyyy'),
      format(date, 'HH:mm'),
      category.CategoryId,
      CONTACT_TYPE_ID,
      undefined,
      JSON.stringify(comment),
    ),
  );

export const getBookingMarketingBody = (
  { car, category, comment, date, licensePlate, location, mileage }: VisitRequest,
  user: TokenClaims | null | undefined,
  now: Date,
) =>
  getCarMarketingBody(car, user, {
    applicationDateAndTime: formatMindboxDateTime(now),
    comment,
    dateAndTime: formatMindboxDateTime(date),
    dateOfTheApplication: formatMindboxDateTime(now),
    dealer: location?.code,
    dealerID: location?.id,
    iDOfReparCategory: category.CategoryId,
    iDPointOfDealer: location?.code,
    licensePlateNumber: licensePlate,
    mileage,
    nameOfRepairCategory: category.Descr,
    reasonOfTheApplication: category.Descr,
    region: location?.address,
    textOfReview: comment,
    typeOfRepair: category.CategoryId,
  });

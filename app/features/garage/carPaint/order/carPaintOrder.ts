import type { LSServiceCategory } from '@/api/garage/serviceRecords';
import type { TokenClaims } from '@/services/auth/tokens/tokenClaims';
import { formatMindboxDateTime } from '@/services/marketing/mindboxFormats';

import { getCarMarketingBody } from '../../cars/getCarMarketingBody';
import type { CarPaintFormValues } from '../carPaintForm';

type Filled = 'paint' | 'car' | 'licensePlate' | 'location' | 'date';

export type CarPaintOrder = { [Field in Filled]: NonNullable<CarPaintFormValues[Field]> } & {
  category: LSServiceCategory;
};

/** The dealer system has no category for wraps: they go as the fitting of equipment. */
export const findFittingCategory = (categories: readonly LSServiceCategory[] = []) =>
  categories.find(({ Descr }) => /Установка.+оборудования/i.test(Descr ?? ''));

/** For the dealer's staff, so in Russian whatever the app's language. */
export const getOrderComment = ({ paint }: CarPaintOrder) =>
  `Печать и установка наклейки (пленки). Название пленки: ${paint.name}, артикул: ${paint.externalId}.`;

export function getOrderMarketingBody(order: CarPaintOrder, user: TokenClaims | null | undefined, now: Date) {
  const { car, category, date, licensePlate, location } = order;
  const comment = `"${getOrderComment(order)}"`;
  return getCarMarketingBody(car, user, {
    applicationDateAndTime: formatMindboxDateTime(now),
    comment,
    dateAndTime: formatMindboxDateTime(date),
    dateOfTheApplication: formatMindboxDateTime(now),
    dealer: location.code,
    dealerID: location.id,
    iDOfReparCategory: category.CategoryId,
    iDPointOfDealer: location.code,
    licensePlateNumber: licensePlate,
    nameOfRepairCategory: category.Descr,
    reasonOfTheApplication: category.Descr,
    region: location.address,
    textOfReview: comment,
    typeOfRepair: category.CategoryId,
  });
}

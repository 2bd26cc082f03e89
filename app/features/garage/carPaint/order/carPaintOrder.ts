import type { LSServiceCategory } from '@/api/garage/serviceRecords';
import { getBookingMarketingBody } from '@/features/maintenance/booking/postVisit';
import type { TokenClaims } from '@/services/auth/tokens/tokenClaims';

import type { CarPaintFormValues } from '../carPaintForm';

type Filled = 'paint' | 'car' | 'licensePlate' | 'location' | 'date';

export type CarPaintOrder = { [Field in Filled]: NonNullable<CarPaintFormValues[Field]> } & {
  category: LSServiceCategory;
};

/** The dealer system has no category for car wraps, so they use "installation of equipment". */
export const findFittingCategory = (categories: readonly LSServiceCategory[] = []) =>
  categories.find(({ Descr }) => /Установка.+оборудования/i.test(Descr ?? ''));

/** Always in Russian, because the dealer's staff reads it. */
export const getOrderComment = ({ paint }: CarPaintOrder) =>
  `Печать и установка наклейки (пленки). Название пленки: ${paint.name}, артикул: ${paint.externalId}.`;

export const getOrderMarketingBody = (
  order: CarPaintOrder,
  user: TokenClaims | null | undefined,
  now: Date,
) => getBookingMarketingBody({ ...order, comment: `"${getOrderComment(order)}"` }, user, now);

import type { CalculationDeliveryDto } from '@/api/shop/deliveryRecords';

import type { ShopOrderInfo } from './shopOrderInfo';

/** Body of the delivery cost request. Also part of its query key, so that screens share the response. */
export const getCalculationBody = (
  { address, target }: ShopOrderInfo,
  method: { id: string | number } | null,
  cartId: string | undefined,
): CalculationDeliveryDto => ({
  delivery: { deliveryId: method?.id ?? '', address: address?.full ?? '', id: target?.id },
  city: address?.city ?? '',
  cartId,
});

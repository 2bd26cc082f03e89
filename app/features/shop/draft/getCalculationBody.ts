import type { CalculationDeliveryDto } from '@/api/shop/deliveryRecords';

import type { ShopOrderInfo } from './shopOrderInfo';

/** Asks what a method costs for this draft. The method's card and the checkout share the answer by this body. */
export const getCalculationBody = (
  { address, target }: ShopOrderInfo,
  method: { id: string | number } | null,
  cartId: string | undefined,
): CalculationDeliveryDto => ({
  delivery: { deliveryId: method?.id ?? '', address: address?.full ?? '', id: target?.id },
  city: address?.city ?? '',
  cartId,
});

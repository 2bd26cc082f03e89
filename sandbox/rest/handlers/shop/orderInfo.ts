/*
 * Gives the checkout its choices and prices before an order exists: delivery methods, payment
 * methods, pickup points, the delivery cost and the promo code. The handlers only read data, and
 * they use the same calculateDelivery, countPieces and findPromoCode as order creation, so both
 * arrive at the same figures.
 */
import type { CalculationDeliveryDto } from '@/api/shop/deliveryRecords';
import { ShopOrdersInfoApi } from '@/api/shop/ShopOrdersInfoApi';

import { calculateDelivery, deliveries, listPickupPoints } from '../../../data/shop/deliveries';
import { findPromoCode, shopPayments } from '../../../data/shop/shopOrders';
import { refuse } from '../../../Refusal';
import { findCart } from '../../carts';
import { readRecord } from '../../findOrRefuse';
import { handlersFor, openToGuests } from '../../routing/handler';
import { countPieces } from '../../shopOrders';

export const handlers = handlersFor(ShopOrdersInfoApi, {
  shopOrderInfoControllerGetDeliveries: () => ({ deliveries: Object.values(deliveries) }),
  shopOrderInfoControllerGetPayments: () => ({ payments: shopPayments }),
  shopOrderInfoControllerGetPickupPointsCdek: ({ query }) => listPickupPoints(query.get('filter[city]')),
  shopOrderInfoControllerCalculationDelivery: openToGuests((call) => {
    const { delivery, city, cartId } = readRecord<CalculationDeliveryDto>(call.body);
    // The cost depends on the number of pieces in the stored cart, so it has to be requested again
    // after the cart changes.
    return (
      calculateDelivery(
        { deliveryId: delivery?.deliveryId, city, pointId: delivery?.id },
        countPieces(findCart(call, cartId)),
      ) ?? refuse(400, 'bad_request', 'Такой доставки в этом городе нет.')
    );
  }),
  shopOrderInfoControllerCheckPromoCode: ({ query }) => {
    // The phone must be bare digits, without a plus or spaces. It is checked before the code, so a
    // bad phone gives 400 even when the code is unknown.
    if (!/^\d{11}$/.test(query.get('phone') ?? '')) refuse(400, 'bad_request', 'The phone needs 11 digits.');
    return findPromoCode(query.get('promocode')) ?? refuse(404, 'not_found', 'Промокод не найден.');
  },
});

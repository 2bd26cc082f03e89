/*
 * Turns a cart into a stored order and returns the link for paying it. The recipient, payment
 * method and promo code are checked first, then the cart, then the delivery, and the amounts are
 * calculated here from the cart and the delivery data. Bad input ends in a refusal with status
 * 400, while faulty cart lines and bonuses are answered with an ordinary response of their own
 * type. The order is stored only after all these checks, so a rejected request leaves
 * world.shopOrders unchanged.
 */
import type { ShopPromoCodeResponse } from '@/api/shop/deliveryRecords';
import type { ShopOrderCreateDto, ShopOrderCreateResponse } from '@/api/shop/orderRecords';
import { ShopOrdersApi } from '@/api/shop/ShopOrdersApi';

import { calculateDelivery } from '../../../data/shop/deliveries';
import type { Cart } from '../../../data/shop/products';
import {
  FIRST_ORDER_NUMBER,
  findPromoCode,
  type ShopOrder,
  shopPayments,
} from '../../../data/shop/shopOrders';
import { refuse } from '../../../Refusal';
import { checkCart, findCart, toCartResponse } from '../../carts';
import { readRecord } from '../../findOrRefuse';
import { handlersFor, openToGuests, type RestCall } from '../../routing/handler';
import { countPieces, openOrderPayment } from '../../shopOrders';

/** Roubles that remain to be paid, whatever the discount. */
const MIN_TOTAL = 100;

/**
 * The call does not return, so it can stand to the right of ?? and the checks below need no else
 * branch.
 */
const refuseOrder = (message: string) => refuse(400, 'bad_request', message);

function priceGoods({ lines }: Cart, promo: ShopPromoCodeResponse | undefined) {
  const add = (some: Cart['lines']) => some.reduce((sum, { count, price }) => sum + count * price, 0);
  const named = promo?.discountProducts ?? [];
  // A promo code that names no products reduces the whole cart. Line ids are converted because
  // discountProducts is compared as numbers.
  const reduced = named.length ? lines.filter(({ id }) => named.includes(Number(id))) : lines;
  const totalPrice = add(lines);
  const discount = (add(reduced) * (promo?.discountValue ?? 0)) / 100;
  // The cap keeps MIN_TOTAL payable: 50% off 150 would be 75, but only 50 is granted and 100
  // remains. A cart of 100 or less gets no discount.
  return { totalPrice, discount: Math.min(discount, Math.max(0, totalPrice - MIN_TOTAL)) };
}

/** Calculates the price itself and rejects the order if the buyer saw another one. */
function priceDelivery({ delivery, deliveryPoint, city }: Partial<ShopOrderCreateDto>, cart: Cart) {
  if (!delivery || !deliveryPoint?.address) return refuseOrder('Укажите способ и адрес доставки.');
  const way = { deliveryId: delivery.id, city, pointId: deliveryPoint.id };
  const cost = calculateDelivery(way, countPieces(cart)) ?? refuseOrder('Такой доставки в этом городе нет.');
  // A missing price counts as 0, so free delivery may be sent without one.
  if ((delivery.price ?? 0) !== cost.value) refuseOrder('Стоимость доставки изменилась.');
  return cost;
}

/** Does not empty the cart: the app does. */
function createOrder(call: RestCall): ShopOrderCreateResponse {
  const { world, user } = call;
  const body = readRecord<ShopOrderCreateDto>(call.body);
  const { firstName, lastName, middleName, phone, email, contactWay, city, delivery, promoCode } = body;
  if (!firstName || !lastName || !phone || !contactWay || !city)
    return refuseOrder('Заполните данные получателя.');
  const payment = shopPayments.find(({ id }) => id === body.payment?.id) ?? refuseOrder('Такой оплаты нет.');
  const promo = promoCode ? (findPromoCode(promoCode) ?? refuseOrder('Промокод не найден.')) : undefined;

  const cart = findCart(call, body.cartId);
  if (cart.lines.length === 0) refuseOrder('Корзина пуста.');
  const errors = checkCart(world, cart);
  if (errors.length > 0) return { type: 'cart-error', errors };
  // Paying with bonus points is disabled.
  if (body.bonuses) return { type: 'bonus-error', errors };

  const { products } = toCartResponse(world, cart);
  // One line that is not a certificate is enough to make the delivery data mandatory. With
  // certificates alone, cost stays undefined and adds 0 to the payment.
  const isDelivered = products.some(({ type }) => type !== 'certificate');
  if (!isDelivered && delivery) refuseOrder('Сертификаты не доставляются.');
  const cost = isDelivered ? priceDelivery(body, cart) : undefined;
  const { totalPrice, discount } = priceGoods(cart, promo);

  // Numbers follow the length of the list: the first order gets FIRST_ORDER_NUMBER and the next
  // one more. They stay unique only while no order is removed from the list.
  const number = String(FIRST_ORDER_NUMBER + world.shopOrders.length);
  const order: ShopOrder = {
    // Guests get no list of orders, so this id is all they receive.
    id: number,
    zivivirId: number,
    userId: user?.id ?? null,
    createdAt: new Date().toISOString(),
    status: 'N',
    isSendFeedback: false,
    ...{ firstName, lastName, middleName, phone, email, contactWay, city },
    items: products.map(({ id, type, count, price, product: { name, mainPhoto } }) => ({
      id,
      type,
      quantity: count,
      price,
      product: { name, mainPhoto, type },
    })),
    delivery: delivery && { id: delivery.id, name: delivery.name, type: delivery.deliveryType },
    deliveryPoint: cost && { address: body.deliveryPoint?.address, transit: cost.transit },
    payment: { id: payment.id, name: payment.name },
    promoName: promo?.coupon,
    promoValue: promo?.discountValue,
    bonuses: 0,
    totalPrice,
    paymentAmount: totalPrice - discount + (cost?.value ?? 0),
  };
  // New orders go to the front, so the list runs from newest to oldest.
  world.shopOrders.unshift(order);
  return { type: 'success', errors, id: order.id, value: openOrderPayment(call, order) };
}

export const handlers = handlersFor(ShopOrdersApi, { shopOrderControllerCreate: openToGuests(createOrder) });

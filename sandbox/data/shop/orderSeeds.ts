/*
 * Creates the order history of the sandbox owner: shop orders from compact seeds, and one sticker
 * order for each sticker. A shop order takes its items from the products, its delivery price from
 * `calculateDelivery` and its discount from the promo code, so its sums follow from those sources
 * and aren't written by hand.
 */
import { isoFromNow } from '../dates';
import { dealers } from '../dealers';
import { calculateDelivery, deliveries, listPickupPoints } from './deliveries';
import { createProducts } from './products';
import { FIRST_ORDER_NUMBER, findPromoCode, type ShopOrder, shopPayments } from './shopOrders';
import { type StickerOrder, stickers } from './stickers';
import { OWNER_ID, users } from '../users';

/**
 * Must be a city with at least five pickup points, since the fifth one is used below.
 */
const CITY = 'Москва';

type OrderSeed = [
  status: ShopOrder['status'],
  day: number,
  /** By product id. */
  counts: Record<number, number>,
  options?: { way?: keyof typeof deliveries; promoCode?: string; isSendFeedback?: boolean },
];

/** Oldest first, in the order of their numbers. */
const seeds: OrderSeed[] = [
  ['F', -140, { 1006: 1 }, { isSendFeedback: true }],
  ['W', -96, { 1007: 1 }, { way: 'freeCourier' }],
  ['BR', -61, { 1011: 1 }],
  ['F', -40, { 1010: 1 }, { isSendFeedback: true }],
  ['SR', -21, { 1014: 1 }, { way: 'courier' }],
  ['F', -12, { 1001: 2, 1002: 1, 1020: 1 }, { promoCode: 'SALE10' }],
  ['V', -6, { 1005: 1 }],
  ['ZO', -4, { 1008: 1 }, { way: 'freeCourier' }],
  ['SO', -3, { 1012: 4 }],
  ['P', -2, { 1003: 1, 1021: 1 }, { way: 'courier' }],
  ['N', -1, { 1022: 2 }],
  ['N', -1, { 1015: 1, 1013: 1 }, { way: 'courier' }],
];

export function createShopOrders(): ShopOrder[] {
  const products = createProducts();
  // Contacts come from the first user while orders are filed under `OWNER_ID`, so both must mean
  // the same person.
  const { firstName, lastName, patronymic, phone, email } = users[0]!;
  const point = listPickupPoints(CITY)[4]!;

  const toOrder = ([status, day, counts, options = {}]: OrderSeed, index: number): ShopOrder => {
    // Items follow the order of the products, not of the seed. An id that matches no product is
    // dropped silently.
    const items = products.flatMap(({ id, type, price, name, mainPhoto }) => {
      const quantity = counts[Number(id)];
      return quantity ? [{ id, type, quantity, price, product: { name, mainPhoto, type } }] : [];
    });
    const { id, name, deliveryType: type } = deliveries[options.way ?? 'toPoint'];
    const pieces = items.reduce((sum, { quantity }) => sum + quantity, 0);
    // An order of certificates alone needs no delivery. `cost` is then undefined, and so are
    // `delivery` and `deliveryPoint`.
    const cost = items.some((item) => item.type !== 'certificate')
      ? calculateDelivery({ deliveryId: id, city: CITY, pointId: point.id }, pieces)
      : undefined;
    const address = type === 'pvz' ? point.address : `${CITY}, улица Ясная, 5, кв. 12`;
    const promo = findPromoCode(options.promoCode);
    // Before the discount and without delivery.
    const totalPrice = items.reduce((sum, { quantity, price }) => sum + quantity * price, 0);
    const number = String(FIRST_ORDER_NUMBER + index);
    // The discount is a percentage of the goods only. Goods for 5000 with a discount of 10 and
    // delivery for 310 come to 5000 - 500 + 310 = 4810. Adding the index to the hour keeps the two
    // orders of the same day apart.
    return {
      id: `order-${number}`,
      zivivirId: number,
      userId: OWNER_ID,
      createdAt: isoFromNow(day, 8 + index),
      status,
      isSendFeedback: options.isSendFeedback ?? false,
      ...{ firstName, lastName, middleName: patronymic, phone: `+${phone}`, email, city: CITY },
      contactWay: 'phone',
      items,
      delivery: cost && { id, name, type },
      deliveryPoint: cost && { address, transit: cost.transit },
      payment: shopPayments[0],
      promoName: promo?.coupon,
      promoValue: promo?.discountValue,
      totalPrice,
      paymentAmount: totalPrice - (totalPrice * (promo?.discountValue ?? 0)) / 100 + (cost?.value ?? 0),
    };
  };

  // Numbers are assigned before the reversal, so the newest order comes first and has the highest
  // number.
  return seeds.map(toOrder).reverse();
}

/**
 * Pairs each sticker with the dealer at the same index, so there must be at least as many dealers
 * as stickers. The dates go back in steps of 45 days.
 */
export const createStickerOrders = (): StickerOrder[] =>
  stickers.map(({ id: stickerId }, index) => {
    const { pointId, name } = dealers[index]!;
    return {
      id: `sticker-order-${index + 1}`,
      userId: OWNER_ID,
      stickerId,
      payload: { dealerPointId: pointId, dealerName: name, date: isoFromNow(-45 * (index + 1), 11, 30) },
    };
  });

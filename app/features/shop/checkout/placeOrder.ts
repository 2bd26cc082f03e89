import type { QueryClient } from '@tanstack/react-query';
import { isCancel } from 'axios';

import type { ShopCartCheckResponse, ShopCartProductResponse } from '@/api/shop/cartRecords';
import type { CalculationDeliveryDto, ShopPromoCodeResponse } from '@/api/shop/deliveryRecords';
import { ShopOrderCreateResponseTypeEnum } from '@/api/shop/enumerations';
import type { ShopOrderCreateDto } from '@/api/shop/orderRecords';
import { ShopOrdersApi } from '@/services/backend/registry/shop';
import { aLogger } from '@/services/logger/aLogger';
import { makeOnce } from '@/services/query/makeOnce';
import { readPageItems, readRecord } from '@/services/query/responses';
import { readDate } from '@/services/utils/dates';
import { formattedPrice } from '@/services/utils/numberFormats';

import { withoutPersonalFields } from './orderRequest';
import { describeLines } from './orderSums';
import { fetchShopCart } from '../queries/cartQueries';
import { fetchDeliveryCost, fetchPromo, getDeliveryCostQueryKey } from '../queries/deliveryQueries';
import { getShopCartQueryKey, getShopOrdersQueryKey, SHOP_PAGE_SIZE } from '../queries/keys';
import { fetchPaymentLink } from '../queries/orderQueries';
import { ShopOrderStatusEnum } from '../shopEnums';

const { Pending } = ShopOrderStatusEnum;
const { BonusError, CartError, Success } = ShopOrderCreateResponseTypeEnum;

/** The order with the prices that the buyer saw when tapping "Pay". */
export interface OrderToPlace {
  /** Includes the delivery price. */
  body: ShopOrderCreateDto;
  lines: readonly ShopCartProductResponse[];
  /** Body of the delivery cost request. Undefined for orders without delivery. */
  costRequest?: CalculationDeliveryDto;
  /** The checked promo code, and the phone number it was checked for. */
  promo?: { phone: string; response: ShopPromoCodeResponse };
  total: number;
}

export type OrderOutcome =
  /** `url` is the payment page. It can be missing when the response was lost. */
  | { kind: 'placed'; id?: string; url?: string }
  | { kind: 'cart-error'; findings: readonly ShopCartCheckResponse[] }
  | { kind: 'bonus-error' }
  /** Nothing was sent, because the price has changed. The new price is in the cache. */
  | { kind: 'changed' };

const describeDiscount = ({ discountValue, discountProducts }: ShopPromoCodeResponse): string =>
  [discountValue, ...(discountProducts ?? []).map(String).sort()].join();

/** Whether the promo code still gives the discount shown. Rejects if the code has expired. */
const isDiscountCurrent = async ({ promo }: OrderToPlace): Promise<boolean> =>
  !promo ||
  describeDiscount(await fetchPromo(promo.phone, promo.response.coupon)) === describeDiscount(promo.response);

/** Whether cart and delivery still cost what the buyer sees. Fetches both and updates the cache. */
export async function arePricesCurrent(
  client: QueryClient,
  { body, lines, costRequest }: OrderToPlace,
): Promise<boolean> {
  const [cart, cost] = await Promise.all([
    fetchShopCart(body.cartId),
    costRequest && fetchDeliveryCost(costRequest),
  ]);
  client.setQueryData(getShopCartQueryKey(body.cartId), cart);
  const content = describeLines(cart.products);
  if (costRequest) client.setQueryData(getDeliveryCostQueryKey(costRequest, content), cost);
  return content === describeLines(lines) && (cost?.value ?? 0) === (body.delivery?.price ?? 0);
}

async function sendOrder(body: ShopOrderCreateDto): Promise<OrderOutcome> {
  const response = readRecord(await ShopOrdersApi.shopOrderControllerCreate(body));
  const { type, errors, id, value: url } = response;
  if (errors?.length || type === CartError) return { kind: 'cart-error', findings: errors ?? [] };
  if (type === BonusError) return { kind: 'bonus-error' };
  if (type === Success && url) return { kind: 'placed', id: id && String(id), url };
  throw new Error('The response does not say whether the order was created');
}

/** Finds an unpaid order with this total, created since then. Finds none if the phone's clock is wrong. */
async function findOrder(total: number, since: Date): Promise<OrderOutcome | undefined> {
  const orders = readPageItems(await ShopOrdersApi.shopOrderControllerFindMany(SHOP_PAGE_SIZE, 0));
  const now = new Date();
  const order = orders.find(({ createdAt, paymentAmount, status }) => {
    const date = readDate(createdAt);
    const isNew = !!date && date >= since && date <= now;
    return isNew && status === Pending && formattedPrice(paymentAmount) === formattedPrice(total);
  });
  if (!order) return undefined;
  const url = await fetchPaymentLink(order.id).catch(() => undefined);
  return { kind: 'placed', id: String(order.id), url };
}

/** Places an order, unless its price differs from the one shown. */
export async function placeOrder(
  client: QueryClient,
  order: OrderToPlace,
  isGuest: boolean,
): Promise<OrderOutcome> {
  const startedAt = new Date();
  const areCurrent = await Promise.all([arePricesCurrent(client, order), isDiscountCurrent(order)]);
  if (areCurrent.includes(false)) return { kind: 'changed' };
  try {
    // Guests cannot fetch a list of orders.
    const find = isGuest ? undefined : () => findOrder(order.total, startedAt);
    return await makeOnce(() => sendOrder(order.body), find);
  } catch (cause) {
    const failure = new Error('Error on shop order creation', { cause });
    if (!isCancel(cause)) aLogger.error(failure, undefined, withoutPersonalFields(order.body));
    throw cause;
  } finally {
    // Not awaited, so that the payment page opens without waiting for the list.
    void client.invalidateQueries({ queryKey: getShopOrdersQueryKey() });
  }
}

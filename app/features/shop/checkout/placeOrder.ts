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

/** An order as its buyer sees it when pressing "Pay". */
export interface OrderToPlace {
  /** With the delivery's price. */
  body: ShopOrderCreateDto;
  lines: readonly ShopCartProductResponse[];
  /** Has the delivery's price worked out; absent where nothing is delivered. */
  costRequest?: CalculationDeliveryDto;
  /** What the code gives to whom; absent without one. */
  promo?: { phone: string; answer: ShopPromoCodeResponse };
  total: number;
}

export type OrderOutcome =
  /** `url` is the payment page, where that can be had. */
  | { kind: 'placed'; id?: string; url?: string }
  | { kind: 'cart-error'; findings: readonly ShopCartCheckResponse[] }
  | { kind: 'bonus-error' }
  /** The order would cost something else than was shown. The new price is in the cache. */
  | { kind: 'changed' };

const describeDiscount = ({ discountValue, discountProducts }: ShopPromoCodeResponse): string =>
  [discountValue, ...(discountProducts ?? []).map(String).sort()].join();

/** Whether the code still gives what the buyer sees. The shop refuses one that has run out. */
const keepsDiscount = async ({ promo }: OrderToPlace): Promise<boolean> =>
  !promo ||
  describeDiscount(await fetchPromo(promo.phone, promo.answer.coupon)) === describeDiscount(promo.answer);

/** Whether cart and delivery still cost what the buyer sees. Reads them again, past the cache, and updates it. */
export async function keepsPrices(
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

/** The unpaid order of this sum that was created since then. A phone with a wrong clock finds none. */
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

/** Places an order at the price that its buyer sees. */
export async function placeOrder(
  client: QueryClient,
  order: OrderToPlace,
  isGuest: boolean,
): Promise<OrderOutcome> {
  const startedAt = new Date();
  const isAsShown = await Promise.all([keepsPrices(client, order), keepsDiscount(order)]);
  if (isAsShown.includes(false)) return { kind: 'changed' };
  try {
    // Guests have no list of orders.
    const find = isGuest ? undefined : () => findOrder(order.total, startedAt);
    return await makeOnce(() => sendOrder(order.body), find);
  } catch (cause) {
    const failure = new Error('Error on shop order creation', { cause });
    if (!isCancel(cause)) aLogger.error(failure, undefined, withoutPersonalFields(order.body));
    throw cause;
  } finally {
    // Not awaited: the payment must not wait for the list.
    void client.invalidateQueries({ queryKey: getShopOrdersQueryKey() });
  }
}

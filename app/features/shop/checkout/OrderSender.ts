import type { QueryClient } from '@tanstack/react-query';

import type { ShopCartCheckResponse, ShopCartProductResponse } from '@/api/shop/cartRecords';
import type { CalculationDeliveryDto, ShopPromoCodeResponse } from '@/api/shop/deliveryRecords';
import { ShopOrderCreateResponseTypeEnum } from '@/api/shop/enumerations';
import type { ShopOrderCreateDto, ShopOrdersResponse } from '@/api/shop/orderRecords';
import { ShopOrdersApi } from '@/services/backend/registry/shop';
import { LostAnswerError } from '@/services/errors/LostAnswerError';
import { readRecord } from '@/services/query/answers';
import { makeListed } from '@/services/query/makeListed';
import { makeOnce } from '@/services/query/makeOnce';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';

import { describeLines } from './orderSums';
import { fetchShopCart } from '../queries/cartQueries';
import { fetchDeliveryCost, fetchPromo, getDeliveryCostQueryKey } from '../queries/deliveryQueries';
import { getShopCartQueryKey, getShopOrdersQueryKey } from '../queries/keys';
import { fetchOrder, fetchOrders, fetchPaymentLink } from '../queries/orderQueries';
import { ShopOrderStatusEnum } from '../shopEnums';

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

/** What is remembered of an order that has been sent: nothing of its buyer. */
export type SentOrder = Pick<OrderToPlace, 'lines' | 'total'>;

export interface PlacedOrder {
  kind: 'placed';
  order: SentOrder;
  /** It stood before, its answer was lost, and what was asked for now has not been sent. */
  isEarlier?: boolean;
  id?: string;
  /** Of its payment page, where that can be had. */
  url?: string;
}

export type OrderOutcome =
  | PlacedOrder
  | { kind: 'cart-error'; findings: readonly ShopCartCheckResponse[] }
  | { kind: 'bonus-error' }
  /** The order would cost something else than was shown. The new price is in the cache. */
  | { kind: 'changed' }
  | { kind: 'stopped' };

const CHANGED = new Error('The order costs something else than was shown');

/** The same for two orders of the same goods. */
const describeGoods = (goods: readonly { id: string; count: number }[]): string =>
  goods
    .map(({ id, count }) => `${id} ${count}`)
    .sort()
    .join();

const describeDiscount = ({ discountValue, discountProducts }: ShopPromoCodeResponse): string =>
  [discountValue, ...(discountProducts ?? []).map(String).sort()].join();

/** Whether the code still gives what the buyer sees. The shop refuses one that has run out. */
const keepsDiscount = async ({ promo }: OrderToPlace): Promise<boolean> =>
  !promo ||
  describeDiscount(await fetchPromo(promo.phone, promo.answer.coupon)) === describeDiscount(promo.answer);

/** The lost order, unless it is another one, from another device, or the buyer has paid or cancelled it since. */
async function findSentOrder({ id, status }: ShopOrdersResponse, sent: SentOrder) {
  if (status !== ShopOrderStatusEnum.Pending) return undefined;
  const order = await fetchOrder(id);
  const goods = order?.items?.map((item) => ({ id: item.id, count: item.quantity }));
  if (goods && describeGoods(goods) !== describeGoods(sent.lines)) return undefined;
  const url = await fetchPaymentLink(id).catch(() => undefined);
  return { kind: 'placed', order: sent, id: String(id), url } as const;
}

interface Making {
  prepare: () => Promise<void>;
  make: () => Promise<OrderOutcome>;
}

const { GUEST_ORDER_IN_DOUBT } = GeneralStorageKeysEnum;

/** Places orders, never one twice: the service takes no key against repeats. */
export class OrderSender {
  constructor(
    private readonly client: QueryClient,
    /** Asks a guest, who has been told that the last order may stand. */
    private readonly confirmSecondOrder: () => Promise<boolean>,
  ) {}

  async place(order: OrderToPlace, isOwner: boolean): Promise<OrderOutcome> {
    const sent: SentOrder = { lines: order.lines, total: order.total };
    const making: Making = {
      prepare: async () => {
        const isAsShown = await Promise.all([this.readAgain(order), keepsDiscount(order)]);
        if (isAsShown.includes(false)) throw CHANGED;
      },
      make: () => this.send(order, sent),
    };
    try {
      if (!isOwner) return await this.placeForGuest(making);
      const { made, isEarlier } = await makeListed<ShopOrdersResponse, OrderOutcome, SentOrder>({
        ...making,
        name: 'order',
        asked: sent,
        list: fetchOrders,
        getId: ({ id }) => id,
        adopt: findSentOrder,
        isMade: ({ kind }) => kind === 'placed',
      });
      return made.kind === 'placed' ? { ...made, isEarlier } : made;
    } catch (failure) {
      if (failure === CHANGED) return { kind: 'changed' };
      throw failure;
    } finally {
      // The payment does not wait for the list.
      void this.client.invalidateQueries({ queryKey: getShopOrdersQueryKey() });
    }
  }

  /** A guest has no list to look into. The doubt is noted first, as the app may be killed before the answer comes. */
  private async placeForGuest({ prepare, make }: Making): Promise<OrderOutcome> {
    const { general } = storage;
    if (general.getBoolean(GUEST_ORDER_IN_DOUBT) && !(await this.confirmSecondOrder()))
      return { kind: 'stopped' };
    general.delete(GUEST_ORDER_IN_DOUBT);
    const makeNow = () => {
      general.set(GUEST_ORDER_IN_DOUBT, true);
      return make();
    };
    try {
      const { made } = await makeOnce({ prepare, make: makeNow });
      general.delete(GUEST_ORDER_IN_DOUBT);
      return made;
    } catch (failure) {
      if (!(failure instanceof LostAnswerError)) general.delete(GUEST_ORDER_IN_DOUBT);
      throw failure;
    }
  }

  /** Whether cart and delivery still cost what the buyer sees; past the cache, which may not answer. */
  async readAgain({ body, lines, costRequest }: OrderToPlace): Promise<boolean> {
    const [cart, cost] = await Promise.all([
      fetchShopCart(body.cartId),
      costRequest && fetchDeliveryCost(costRequest),
    ]);
    this.client.setQueryData(getShopCartQueryKey(body.cartId), cart);
    const content = describeLines(cart.products);
    if (costRequest) this.client.setQueryData(getDeliveryCostQueryKey(costRequest, content), cost);
    return content === describeLines(lines) && (cost?.value ?? 0) === (body.delivery?.price ?? 0);
  }

  private async send({ body }: OrderToPlace, order: SentOrder): Promise<OrderOutcome> {
    const answer = readRecord(await ShopOrdersApi.shopOrderControllerCreate(body));
    const { type, errors, id, value: url } = answer;
    if (errors?.length || type === CartError) return { kind: 'cart-error', findings: errors ?? [] };
    if (type === BonusError) return { kind: 'bonus-error' };
    if (type === Success && url) return { kind: 'placed', order, id: id && String(id), url };
    throw new Error('The shop does not say what became of the order');
  }
}

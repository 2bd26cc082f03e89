import type { QueryClient } from '@tanstack/react-query';

import type { ShopCartCheckResponse, ShopCartProductResponse } from '@/api/shop/cartRecords';
import type { CalculationDeliveryDto } from '@/api/shop/deliveryRecords';
import { ShopOrderCreateResponseTypeEnum } from '@/api/shop/enumerations';
import type { ShopOrderCreateDto } from '@/api/shop/orderRecords';
import { ShopOrdersApi } from '@/services/backend/registry/shop';
import { LostAnswerError } from '@/services/errors/LostAnswerError';
import { readRecord } from '@/services/query/answers';
import { ListedMaker } from '@/services/query/ListedMaker';
import { makeOnce } from '@/services/query/makeOnce';

import { describeLines } from './orderSums';
import { fetchShopCart } from '../queries/cartQueries';
import { fetchDeliveryCost, getDeliveryCostQueryKey } from '../queries/deliveryQueries';
import { getShopCartQueryKey, getShopOrdersQueryKey } from '../queries/keys';
import { fetchOrderIds, fetchPaymentLink } from '../queries/orderQueries';

const { BonusError, CartError, Success } = ShopOrderCreateResponseTypeEnum;

/** An order as its buyer sees it when pressing "Pay". */
export interface OrderToPlace {
  /** With the delivery's price. */
  body: ShopOrderCreateDto;
  lines: readonly ShopCartProductResponse[];
  /** Has the delivery's price worked out; absent where nothing is delivered. */
  costRequest?: CalculationDeliveryDto;
  total: number;
}

export type OrderOutcome =
  /** `order` may be an earlier one, whose answer was lost. Without `url` where its payment page cannot be had. */
  | { kind: 'placed'; order: OrderToPlace; id?: string; url?: string }
  | { kind: 'cart-error'; findings: readonly ShopCartCheckResponse[] }
  | { kind: 'bonus-error' }
  /** The order would cost something else than was shown. The new price is in the cache. */
  | { kind: 'changed' }
  | { kind: 'stopped' };

const CHANGED = new Error('The order costs something else than was shown');

/** Places orders, never one twice: the service takes no key against repeats. */
export class OrderSender {
  private readonly maker = new ListedMaker<string>((id) => id);
  /** The last one that has left. */
  private sent?: OrderToPlace;
  /** A guest has no list to look into. */
  private isGuestInDoubt = false;

  constructor(
    private readonly client: QueryClient,
    /** Asks a guest, who has been told that the last order may stand. */
    private readonly confirmSecondOrder: () => Promise<boolean>,
  ) {}

  async place(order: OrderToPlace, isOwner: boolean): Promise<OrderOutcome> {
    if (!isOwner && this.isGuestInDoubt) {
      if (!(await this.confirmSecondOrder())) return { kind: 'stopped' };
      this.isGuestInDoubt = false;
    }

    const making = {
      prepare: async () => {
        if (!(await this.readAgain(order))) throw CHANGED;
      },
      make: () => this.send(order),
    };
    const adopt = async (id: string): Promise<OrderOutcome> => {
      const url = await fetchPaymentLink(id).catch(() => undefined);
      return { kind: 'placed', order: this.sent ?? order, id, url };
    };
    try {
      const { made } = await (isOwner
        ? this.maker.makeOnce({ ...making, list: fetchOrderIds, adopt })
        : makeOnce(making));
      return made;
    } catch (failure) {
      if (failure === CHANGED) return { kind: 'changed' };
      if (!isOwner) this.isGuestInDoubt = failure instanceof LostAnswerError;
      throw failure;
    } finally {
      // The payment does not wait for the list.
      void this.client.invalidateQueries({ queryKey: getShopOrdersQueryKey() });
    }
  }

  /** Whether cart and delivery still cost what the buyer sees; past the cache, which may not answer. */
  async readAgain({ body, lines, costRequest }: OrderToPlace): Promise<boolean> {
    const [cart, cost] = await Promise.all([
      fetchShopCart(body.cartId),
      costRequest && fetchDeliveryCost(costRequest),
    ]);
    this.client.setQueryData(getShopCartQueryKey(body.cartId), cart);
    if (costRequest) this.client.setQueryData(getDeliveryCostQueryKey(costRequest), cost);
    return (
      describeLines(cart.products) === describeLines(lines) &&
      (cost?.value ?? 0) === (body.delivery?.price ?? 0)
    );
  }

  private async send(order: OrderToPlace): Promise<OrderOutcome> {
    this.sent = order;
    const answer = readRecord(await ShopOrdersApi.shopOrderControllerCreate(order.body));
    const { type, errors, id, value: url } = answer;
    if (errors?.length || type === CartError) return { kind: 'cart-error', findings: errors ?? [] };
    if (type === BonusError) return { kind: 'bonus-error' };
    if (type === Success && url) return { kind: 'placed', order, id: id && String(id), url };
    throw new Error('The shop does not say what became of the order');
  }
}

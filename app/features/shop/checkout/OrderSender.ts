import type { QueryClient } from '@tanstack/react-query';

import type { ShopCartCheckResponse, ShopCartProductResponse } from '@/api/shop/cartRecords';
import type { CalculationDeliveryDto } from '@/api/shop/deliveryRecords';
import { ShopOrderCreateResponseTypeEnum } from '@/api/shop/enumerations';
import type { ShopOrderCreateDto } from '@/api/shop/orderRecords';
import { ShopOrdersApi } from '@/services/backend/registry/shop';
import { isRefusal } from '@/services/errors/errorMessages';
import { readRecord } from '@/services/query/answers';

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
  /** Without the address of its payment page where that cannot be had. */
  | { kind: 'placed'; id?: string; url?: string }
  | { kind: 'cart-error'; findings: readonly ShopCartCheckResponse[] }
  | { kind: 'bonus-error' }
  /** The order would cost something else than was shown. The new price is in the cache. */
  | { kind: 'changed' }
  | { kind: 'stopped' };

interface Unanswered {
  /** The orders from before it. Absent for a guest, who has no list to look into. */
  knownIds?: ReadonlySet<string>;
  /** It has been looked for since, and was not there. */
  isMissing?: boolean;
}

/** Places orders, never one twice: the service takes no key against repeats. */
export class OrderSender {
  /** Kept from when an order leaves until the shop has said what became of it. */
  private unanswered?: Unanswered;

  constructor(
    private readonly client: QueryClient,
    /** Asks a guest, who has been told that the last order may stand. */
    private readonly confirmSecondOrder: () => Promise<boolean>,
  ) {}

  /** What became of an order that has failed. */
  getTrace(): 'none' | 'missing' | 'unknown' {
    if (!this.unanswered) return 'none';
    return this.unanswered.isMissing ? 'missing' : 'unknown';
  }

  forget(): void {
    this.unanswered = undefined;
  }

  async place(order: OrderToPlace, isOwner: boolean): Promise<OrderOutcome> {
    // A guest's order is in no list, also once the guest has signed in.
    if (!!this.unanswered?.knownIds !== isOwner) this.forget();
    if (this.unanswered && !isOwner && !(await this.confirmSecondOrder())) return { kind: 'stopped' };

    const [isAsShown, ids] = await Promise.all([
      this.readAgain(order),
      isOwner ? fetchOrderIds() : undefined,
    ]);
    const arrived = this.findArrived(ids);
    if (arrived) return this.toPlaced(arrived);
    if (!isAsShown) return { kind: 'changed' };

    this.unanswered = { knownIds: this.unanswered?.knownIds ?? (ids && new Set(ids)) };
    try {
      return await this.send(order.body);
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

  private async send(body: ShopOrderCreateDto): Promise<OrderOutcome> {
    try {
      const answer = readRecord(await ShopOrdersApi.shopOrderControllerCreate(body));
      const { type, errors, id, value } = answer;
      if (errors?.length || type === CartError)
        return this.settle({ kind: 'cart-error', findings: errors ?? [] });
      if (type === BonusError) return this.settle({ kind: 'bonus-error' });
      if (type === Success && value) return this.settle({ kind: 'placed', id: id && String(id), url: value });
      throw new Error('The shop does not say what became of the order');
    } catch (failure) {
      // Anything but a plain refusal may have made the order.
      if (isRefusal(failure)) this.forget();
      const arrived = await this.lookForIt();
      if (!arrived) throw failure;
      return this.toPlaced(arrived);
    }
  }

  private async lookForIt(): Promise<string | undefined> {
    if (!this.unanswered?.knownIds) return undefined;
    try {
      const arrived = this.findArrived(await fetchOrderIds());
      this.unanswered.isMissing = !arrived;
      return arrived;
    } catch {
      return undefined;
    }
  }

  private readonly findArrived = (ids: readonly string[] = []) =>
    this.unanswered?.knownIds && ids.find((id) => !this.unanswered?.knownIds?.has(id));

  private async toPlaced(id: string): Promise<OrderOutcome> {
    const url = await fetchPaymentLink(id).catch(() => undefined);
    return this.settle({ kind: 'placed', id, url });
  }

  private settle(outcome: OrderOutcome): OrderOutcome {
    this.forget();
    return outcome;
  }
}

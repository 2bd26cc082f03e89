import type { ShopCartProductResponse } from '@/api/shop/cartRecords';
import { getCurrentRoute } from '@/navigation/navigationRef';
import { AnalyticsShopEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';

import { type CartEdit, toCartLine } from './cartEdits';
import type { CartContextValue } from './useCart';
import { getEcomCartItemDto, getEcomScreen } from '../ecommerce/ecomRecords';
import { trackEcomAddToCart, trackEcomRemoveFromCart } from '../ecommerce/ecomTracking';

type Items = CartContextValue['items'];
type Operations = Omit<CartContextValue, 'cartId' | 'items'>;

const { AddToCart, RemoveFromCart, ClearCart } = AnalyticsShopEnum;

/** Sends cart edits and tracks them. `getLines` returns the latest cart, while `items` may be of an earlier render. */
export function createCartOperations(
  items: Items,
  send: (edit: CartEdit) => Promise<unknown>,
  getLines: () => readonly ShopCartProductResponse[],
): Operations {
  const describe = (line: ShopCartProductResponse, count: number, type: keyof Operations) =>
    getEcomCartItemDto(line, count, { type, screen: getEcomScreen(getCurrentRoute()) });

  const increase = async (
    type: keyof Operations,
    productId: string,
    count: number,
    added?: ShopCartProductResponse,
  ) => {
    const line = added ?? items[productId];
    if (count === 1) void trackAnalyticsEvent(AddToCart, { productId });
    if (line) trackEcomAddToCart(describe(line, count, type));
    await send({ kind: 'count', productId, count, line: added });
  };

  const decrease = async (type: keyof Operations, productId: string, count: number) => {
    const line = items[productId];
    if (count === 0) void trackAnalyticsEvent(RemoveFromCart, { productId });
    if (line) trackEcomRemoveFromCart(describe(line, count, type));
    await send({ kind: 'count', productId, count });
  };

  const clear = async () => {
    void trackAnalyticsEvent(ClearCart);
    await send({ kind: 'clear' });
  };

  return {
    addItem: async (product) => {
      if (!items[product.id]) await increase('addItem', String(product.id), 1, toCartLine(product));
    },
    removeItem: (id) => decrease('removeItem', String(id), 0),
    incItemQuantity: (id) =>
      increase(
        'incItemQuantity',
        String(id),
        Math.min((items[id]?.count ?? 0) + 1, items[id]?.product.quantity || 1),
      ),
    decItemQuantity: (id, count) =>
      decrease('decItemQuantity', String(id), count ?? (items[id]?.count || 1) - 1),
    clear,
    removeOrderedItems: async (ordered) => {
      const orderedCount = new Map(ordered.map(({ id, count }) => [id, count]));
      const left = getLines().map(({ id, count }) => ({
        id,
        count,
        rest: count - (orderedCount.get(id) ?? 0),
      }));
      if (left.every(({ rest }) => rest <= 0)) return clear();
      const changed = left.filter(({ count, rest }) => rest !== count);
      await Promise.all(
        changed.map(({ id, rest }) => send({ kind: 'count', productId: id, count: Math.max(0, rest) })),
      );
    },
  };
}

import { createContext, useContext } from 'react';

import type { ShopCartProductResponse } from '@/api/shop/cartRecords';
import type { ShopProductResponse } from '@/api/shop/catalogRecords';
import type { RouteId } from '@/navigation/routeId';

/**
 * An edit shows at once and ends when the cart has been read again. One that fails is taken back and rejects:
 * callers tell the user through `useSend`.
 */
export interface CartContextValue {
  /** Only a guest's cart has one. */
  cartId: string | undefined;
  /** By product id. */
  items: Record<string, ShopCartProductResponse>;
  /** One piece of a product that is not in the cart yet. */
  addItem: (product: ShopProductResponse) => Promise<void>;
  removeItem: (productId: RouteId) => Promise<void>;
  /** One piece more, up to the stock. */
  incItemQuantity: (productId: RouteId) => Promise<void>;
  /** One piece less, or down to the given count. */
  decItemQuantity: (productId: RouteId, count?: number) => Promise<void>;
  clear: () => Promise<void>;
  /** Leaves what has been added since the order. */
  takeOutOrdered: (lines: readonly Pick<ShopCartProductResponse, 'id' | 'count'>[]) => Promise<void>;
}

const doNothing = () => Promise.resolve();

export const CartContext = createContext<CartContextValue>({
  cartId: undefined,
  items: {},
  addItem: doNothing,
  removeItem: doNothing,
  incItemQuantity: doNothing,
  decItemQuantity: doNothing,
  clear: doNothing,
  takeOutOrdered: doNothing,
});

export const useCart = (): CartContextValue => useContext(CartContext);

import { createContext, useContext } from 'react';

import type { ShopCartProductResponse } from '@/api/shop/cartRecords';
import type { ShopProductResponse } from '@/api/shop/catalogRecords';
import type { RouteId } from '@/navigation/routeId';

/**
 * Edits are optimistic. Their promises resolve after the cart has been refetched. A failed edit is undone and rejects:
 * callers show the error with `useSend`.
 */
export interface CartContextValue {
  /** Only for guests. */
  cartId: string | undefined;
  /** By product id. */
  items: Record<string, ShopCartProductResponse>;
  /** Does nothing if the product is already in the cart. */
  addItem: (product: ShopProductResponse) => Promise<void>;
  removeItem: (productId: RouteId) => Promise<void>;
  /** Adds one, up to the quantity in stock. */
  incItemQuantity: (productId: RouteId) => Promise<void>;
  /** Removes one, or sets the given lower count. */
  decItemQuantity: (productId: RouteId, count?: number) => Promise<void>;
  clear: () => Promise<void>;
  /** Keeps products that were added after the order was sent. */
  removeOrderedItems: (lines: readonly Pick<ShopCartProductResponse, 'id' | 'count'>[]) => Promise<void>;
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
  removeOrderedItems: doNothing,
});

export const useCart = (): CartContextValue => useContext(CartContext);

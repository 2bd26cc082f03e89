import type { ShopCartProductResponse, ShopCartResponse } from '@/api/shop/cartRecords';
import type { ShopProductResponse } from '@/api/shop/catalogRecords';

export type CartEdit =
  | {
      kind: 'count';
      productId: string;
      count: number;
      /** Of a product that is being added. */ line?: ShopCartProductResponse;
    }
  | { kind: 'clear' };

/** The cart as it will be. An edit that the cart already shows changes nothing. */
export function applyCartEdit(cart: ShopCartResponse, edit: CartEdit): ShopCartResponse {
  if (edit.kind === 'clear') return { ...cart, products: [] };
  const { productId, count, line } = edit;
  const isNew = line && !cart.products.some(({ id }) => id === productId);
  const products = (isNew ? [...cart.products, line] : cart.products).flatMap((other) => {
    if (other.id !== productId) return other;
    return count > 0 ? { ...other, count } : [];
  });
  return { ...cart, products };
}

export function toCartLine(product: ShopProductResponse): ShopCartProductResponse {
  const { id, name, price, oldPrice, quantity, mainPhoto, bonusesPercent, type, vendorCode } = product;
  return {
    id: String(id),
    count: 1,
    price,
    type,
    bonusesPercent,
    product: { name, price, oldPrice, quantity, mainPhoto, bonusesPercent, type, vendorCode },
  };
}

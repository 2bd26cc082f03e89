import type { ShopCartProductResponse, ShopCartResponse } from '@/api/shop/cartRecords';
import type { ShopProductResponse } from '@/api/shop/catalogRecords';

export type CartEdit =
  | {
      kind: 'count';
      productId: string;
      count: number;
      /** Only for a new product. */
      line?: ShopCartProductResponse;
    }
  | { kind: 'clear' };

/** Idempotent: applying an edit again does not change the cart. */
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

import type { ShopCartProductResponse } from '@/api/shop/cartRecords';
import type { ShopPromoCodeResponse } from '@/api/shop/deliveryRecords';

/** Roubles of the goods that neither points nor a promo code may take off. */
const ALWAYS_PAID = 100;

type Line = Pick<ShopCartProductResponse, 'id' | 'count' | 'price'> & { product: { bonusesPercent: number } };

/** The same for two carts that cost the same for the same reasons. */
export const describeLines = (lines: readonly Pick<Line, 'id' | 'count' | 'price'>[]): string =>
  lines.map(({ id, count, price }) => [id, count, price]).join(' ');

/** A code that names no products is for the whole cart. It names them by numbers, the cart by texts. */
export const isDiscounted = ({ id }: Pick<Line, 'id'>, promo: ShopPromoCodeResponse | null): boolean =>
  !!promo && (!promo.discountProducts?.length || promo.discountProducts.map(String).includes(String(id)));

/** In roubles, not rounded. The delivery is never discounted. */
export function getOrderSums(lines: readonly Line[], promo: ShopPromoCodeResponse | null, deliveryPrice = 0) {
  const add = (weigh: (line: Line) => number) =>
    lines.reduce((sum, line) => sum + line.count * line.price * weigh(line), 0);
  // Divided last: 0.01 is no exact number, and the floor would lose a point.
  const share = (getPercent: (line: Line) => number) => add(getPercent) / 100;

  const goods = add(() => 1);
  const room = Math.max(0, goods - ALWAYS_PAID);
  const discount = Math.min(
    share((line) => (promo && isDiscounted(line, promo) ? promo.discountValue : 0)),
    room,
  );
  const gross = goods + deliveryPrice;

  return {
    /** The most points that the goods allow. */
    bonusCap: Math.floor(
      Math.min(
        share(({ product }) => product.bonusesPercent || 0),
        room,
      ),
    ),
    discount,
    gross,
    total: gross - discount,
  };
}

import type { ShopCartProductResponse } from '@/api/shop/cartRecords';
import type { ShopPromoCodeResponse } from '@/api/shop/deliveryRecords';

/** In roubles. Neither points nor a promo code can reduce the price of the goods below this. */
const MIN_GOODS_PRICE = 100;

type Line = Pick<ShopCartProductResponse, 'id' | 'count' | 'price'> & { product: { bonusesPercent: number } };

/** Returns equal texts for carts with the same products, counts and prices, in any order. */
export const describeLines = (lines: readonly Pick<Line, 'id' | 'count' | 'price'>[]): string =>
  lines
    .map(({ id, count, price }) => [id, count, price].join())
    .sort()
    .join(' ');

/** A promo code without products applies to the whole cart. Its product ids are numbers, those of the cart strings. */
export const isDiscounted = ({ id }: Pick<Line, 'id'>, promo: ShopPromoCodeResponse | null): boolean =>
  !!promo && (!promo.discountProducts?.length || promo.discountProducts.map(String).includes(String(id)));

/** Sums in roubles, not rounded. Discounts do not apply to the delivery. */
export function getOrderSums(lines: readonly Line[], promo: ShopPromoCodeResponse | null, deliveryPrice = 0) {
  const add = (getFactor: (line: Line) => number) =>
    lines.reduce((sum, line) => sum + line.count * line.price * getFactor(line), 0);
  // Divide last: multiplying by 0.01 has a rounding error, and `Math.floor` would then lose a point.
  const share = (getPercent: (line: Line) => number) => add(getPercent) / 100;

  const goods = add(() => 1);
  const maxDiscount = Math.max(0, goods - MIN_GOODS_PRICE);
  const discount = Math.min(
    share((line) => (promo && isDiscounted(line, promo) ? promo.discountValue : 0)),
    maxDiscount,
  );
  const gross = goods + deliveryPrice;

  return {
    /** The maximum number of points that can be spent on these goods. */
    bonusCap: Math.floor(
      Math.min(
        share(({ product }) => product.bonusesPercent || 0),
        maxDiscount,
      ),
    ),
    discount,
    gross,
    total: gross - discount,
  };
}

import type { ShopOrderFeedbackCreateDto, ShopOrderProductResponse } from '@/api/shop/orderRecords';

/** Also the default score. */
export const ORDER_REVIEW_PRODUCT_MAX_SCORE = 5;

export interface ScoredProduct {
  productId: string;
  lines: [ShopOrderProductResponse, ...ShopOrderProductResponse[]];
  value: number;
}

/** Merges lines with the same product. Keeps the given scores when a refetch changes the order. */
export function getScoredProducts(
  items: readonly ShopOrderProductResponse[],
  given: ReadonlyMap<string, number>,
): ScoredProduct[] {
  const products = new Map<string, ScoredProduct>();
  for (const item of items) {
    const productId = String(item.id);
    const known = products.get(productId);
    const value = given.get(productId) ?? ORDER_REVIEW_PRODUCT_MAX_SCORE;
    if (known) known.lines.push(item);
    else products.set(productId, { productId, lines: [item], value });
  }
  return [...products.values()];
}

export const getReview = (
  comment: string,
  products: readonly ScoredProduct[],
): ShopOrderFeedbackCreateDto => ({
  comment,
  items: products.map(({ productId, value }) => ({ productId, value })),
});

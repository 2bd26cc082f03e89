import type { ShopOrderProductResponse } from '@/api/shop/orderRecords';

import { getReview, getScoredProducts } from './review';

it.each<[string, (string | number)[], Record<string, number>, [string, number][]]>([
  [
    'what is untouched scores 5, under its id as a text',
    [1002, 'a.b'],
    {},
    [
      ['1002', 5],
      ['a.b', 5],
    ],
  ],
  ['two lines of a product share a score', [7, '7'], { 7: 2 }, [['7', 2]]],
  [
    'a changed order keeps the scores of what it still has',
    [2, 3],
    { 1: 1, 2: 4 },
    [
      ['2', 4],
      ['3', 5],
    ],
  ],
  ['an order may have no items', [], {}, []],
])('%s', (_name, ids, given, sent) => {
  const items = ids.map((id) => ({ id }) as ShopOrderProductResponse);
  const review = getReview('', getScoredProducts(items, new Map(Object.entries(given))));
  expect(review.items.map(({ productId, value }) => [productId, value])).toEqual(sent);
});

import type { ShopCartProductResponse } from '@/api/shop/cartRecords';

import { createCartOperations } from './cartOperations';

const toLines = (counts: Record<string, number>) =>
  Object.entries(counts).map(([id, count]) => ({ id, count }) as ShopCartProductResponse);
const setCount = (productId: string, count: number) => ({ kind: 'count', productId, count });

it.each([
  ['the whole cart', { mug: 2, cap: 1 }, [{ kind: 'clear' }]],
  ['a cart with fewer items', { cap: 1 }, [{ kind: 'clear' }]],
  ['another product', { mug: 2, cap: 1, mat: 1 }, [setCount('mug', 0), setCount('cap', 0)]],
  ['a higher count', { mug: 3, cap: 1 }, [setCount('mug', 1), setCount('cap', 0)]],
])('removes the ordered items and keeps those added later: %s', async (_, now, edits) => {
  const send = jest.fn(async () => undefined);
  await createCartOperations({}, send, () => toLines(now)).removeOrderedItems(toLines({ mug: 2, cap: 1 }));
  expect(send.mock.calls).toEqual(edits.map((edit) => [edit]));
});

import type { ShopCartProductResponse } from '@/api/shop/cartRecords';

import { createCartOperations } from './cartOperations';

const toLines = (counts: Record<string, number>) =>
  Object.entries(counts).map(([id, count]) => ({ id, count }) as ShopCartProductResponse);
const setCount = (productId: string, count: number) => ({ kind: 'count', productId, count });

it.each([
  ['the whole cart', { mug: 2, cap: 1 }, [{ kind: 'clear' }]],
  ['a cart that has shrunk since', { cap: 1 }, [{ kind: 'clear' }]],
  ['another product', { mug: 2, cap: 1, mat: 1 }, [setCount('mug', 0), setCount('cap', 0)]],
  ['one piece more', { mug: 3, cap: 1 }, [setCount('mug', 1), setCount('cap', 0)]],
])('an order of two mugs and a cap leaves what was added since: %s', async (_, now, edits) => {
  const send = jest.fn(async () => undefined);
  await createCartOperations({}, send, () => toLines(now)).takeOutOrdered(toLines({ mug: 2, cap: 1 }));
  expect(send.mock.calls).toEqual(edits.map((edit) => [edit]));
});

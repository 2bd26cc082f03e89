import type { InfiniteData } from '@tanstack/react-query';

import type { PageMeta } from '@/api/client/responses';

/** The `skip` of the next page. Undefined if this is the last one. */
export function defaultGetNextPageParam(lastPage: { meta?: PageMeta | null }): number | undefined {
  const { meta } = lastPage;
  if (!meta) return undefined;
  const next = Number(meta.skip) + Number(meta.take);
  // Malformed response: prevents loading the same page again and again.
  if (!(next > meta.skip)) return undefined;
  const isLast = meta.isLast === undefined ? meta.count <= next : meta.isLast;
  return isLast ? undefined : next;
}

type Pages<Page> = Pick<InfiniteData<Page, unknown>, 'pages'> | null | undefined;

/** Applies `mapper` to all items of all loaded pages. The index continues from page to page. */
export function* pageItemGenerator<Page, Item, Result = Item>(
  data: Pages<Page>,
  getItems: (page: Page) => Iterable<Item> | null | undefined,
  mapper: (item: Item, index: number) => Result = (item) => item as unknown as Result,
): Generator<Result, void> {
  let index = 0;
  for (const page of data?.pages ?? []) {
    for (const item of getItems(page) ?? []) {
      yield mapper(item, index);
      index += 1;
    }
  }
}

export const getInfinityPageGenerator = <Item>(
  data: Pages<{ data?: Item[] | null } | null | undefined>,
): Generator<Item, void> => pageItemGenerator(data, (page) => page?.data);

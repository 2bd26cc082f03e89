import type { InfiniteData } from '@tanstack/react-query';

export interface PagedListMeta {
  skip: number;
  take: number;
  /** Number of all items. */
  count: number;
  /** Some services say it outright, and then `count` does not matter. */
  isLast?: boolean;
}

export interface PagedListResponse<Item> {
  data: Item[];
  meta: PagedListMeta;
}

/** The `skip` of the page after this one; nothing when the list is complete. */
export function defaultGetNextPageParam(lastPage: { meta?: PagedListMeta | null }): number | undefined {
  const { meta } = lastPage;
  if (!meta) return undefined;
  const next = Number(meta.skip) + Number(meta.take);
  // A damaged `meta` names no next page, or the same one again.
  if (!(next > meta.skip)) return undefined;
  const isLast = meta.isLast === undefined ? meta.count <= next : meta.isLast;
  return isLast ? undefined : next;
}

type Pages<Page> = Pick<InfiniteData<Page, unknown>, 'pages'> | null | undefined;

/** What `mapper` makes of every item of every loaded page; its index counts on from page to page. */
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

/** Every item of every loaded page. */
export const getInfinityPageGenerator = <Item>(
  data: Pages<{ data?: Item[] | null } | null | undefined>,
): Generator<Item, void> => pageItemGenerator(data, (page) => page?.data);

import type {
  CollectionPage,
  CollectionReference,
  CollectionReferencesRequest,
  ReferenceToFind,
} from '@/api/client/defineCollectionApi';
import type { CollectionItem, CollectionListResponse } from '@/api/client/responses';
import { readCollection, readRecord } from '@/services/query/responses';

export const QUARTER_HOUR = 15 * 60_000;
export const HALF_HOUR = 30 * 60_000;
/** Loads a small collection in one page. */
export const WHOLE_COLLECTION = { number: 1, size: 1000 };

export type References = readonly CollectionReference[] | null | undefined;

export const toReferenceToFind = ({ id, collectionId, disabled }: CollectionReference): ReferenceToFind => ({
  id,
  collection_id: collectionId,
  disabled,
});

export const toReferencesRequest = (references: References): CollectionReferencesRequest => ({
  data: (references ?? []).map(toReferenceToFind),
});

/** References can point to any collection, so the caller must set the type of the items. */
export function readItems<Data = Record<string, unknown>>(response: {
  data: { items?: readonly unknown[] | null };
}) {
  const items = (readRecord(response).items ?? []) as CollectionItem<Data>[];
  return readCollection({ ...response, data: { items, total: items.length } }).items;
}

/** Reads one item. Throws if it has no data. */
export function readItem<Data>(response: { data: CollectionItem<Data> }): CollectionItem<Data> {
  const item = readRecord(response);
  return { ...item, data: readRecord({ ...response, data: item.data }) };
}

/** All options of `useInfiniteQuery` except the key. The first page of the platform has number 1. */
export const collectionPagesOf = <Data>(
  size: number,
  request: (page: CollectionPage) => Promise<{ data: CollectionListResponse<Data> }>,
) => ({
  queryFn: async ({ pageParam }: { pageParam: number }) =>
    readCollection(await request({ number: pageParam, size })),
  initialPageParam: 1,
  getNextPageParam: ({ items, total }: CollectionListResponse<Data>, pages: unknown[]) =>
    items.length > 0 && total > pages.length * size ? pages.length + 1 : undefined,
});

export const getPageItems = <Data>({ items }: CollectionListResponse<Data>) => items;

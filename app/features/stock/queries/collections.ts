import type {
  CollectionPage,
  CollectionReference,
  CollectionReferencesRequest,
  ReferenceToFind,
} from '@/api/client/defineCollectionApi';
import type { CollectionItem, CollectionListResponse } from '@/api/client/responses';
import { readCollection, readRecord } from '@/services/query/answers';

export const QUARTER_HOUR = 15 * 60_000;
export const HALF_HOUR = 30 * 60_000;
/** For a collection that is small enough to be read whole. */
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

/** References lead into any collection, so only the caller knows what the items hold. */
export function readItems<Data = Record<string, unknown>>(answer: {
  data: { items?: readonly unknown[] | null };
}) {
  const items = (readRecord(answer).items ?? []) as CollectionItem<Data>[];
  return readCollection({ ...answer, data: { items, total: items.length } }).items;
}

/** One record, which must come with its fields. */
export function readItem<Data>(answer: { data: CollectionItem<Data> }): CollectionItem<Data> {
  const item = readRecord(answer);
  return { ...item, data: readRecord({ ...answer, data: item.data }) };
}

/** All that `useInfiniteQuery` needs beside its key; the platform numbers its pages from 1. */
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

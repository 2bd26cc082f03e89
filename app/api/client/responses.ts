export interface PageMeta {
  skip: number;
  take: number;
  /** Number of items on all pages. */
  count: number;
  /** Only some services send it. Then `count` is ignored. */
  isLast?: boolean;
}

export interface PagedListResponse<Item> {
  data: Item[];
  /** Without it, there is no next page. */
  meta?: PageMeta;
}

/** A record of a stock collection with its metadata. */
export interface CollectionItem<Data = Record<string, unknown>> {
  id: string;
  data: Data;
}

export interface CollectionListResponse<Data = Record<string, unknown>> {
  items: CollectionItem<Data>[];
  /** Number of matching records on all pages. */
  total: number;
}

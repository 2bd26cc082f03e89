export interface PageMeta {
  skip: number;
  take: number;
  /** Number of items over all pages. */
  count: number;
  /** Sent by some services only. */
  isLast?: boolean;
}

export interface PagedListResponse<Item> {
  data: Item[];
  /** An answer without it has no further page. */
  meta?: PageMeta;
}

/** A record of a stock collection in its envelope. */
export interface CollectionItem<Data = Record<string, unknown>> {
  id: string;
  data: Data;
}

export interface CollectionListResponse<Data = Record<string, unknown>> {
  items: CollectionItem<Data>[];
  /** Number of records that match the filter over all pages. */
  total: number;
}

import type { CollectionListResponse } from '@/api/client/responses';
import { isRecord } from '@/services/utils/values';

/*
 * The backend may send other data than the types of the API clients promise. These functions check a response before
 * it is cached, so that a malformed one fails its query instead of the screen that renders it.
 */

interface ApiResponse<Body> {
  data: Body;
  config?: { url?: string };
}

export class MalformedResponseError extends Error {
  constructor(expected: string, { config }: ApiResponse<unknown>) {
    super(`Expected ${expected} from ${config?.url?.split('?')[0] ?? 'the backend'}`);
    this.name = 'MalformedResponseError';
  }
}

/** Null or `{}`. */
const isEmptyRow = (row: unknown) => row == null || (isRecord(row) && Object.keys(row).length === 0);

const removeEmptyRows = <Item>(items: readonly Item[]) => items.filter((item) => !isEmptyRow(item));

/** Lists of numbers or booleans, like coordinates or weekdays, are read by position and must keep their null items. */
const isListOfRows = (items: readonly unknown[]) =>
  !items.some((item) => typeof item === 'number' || typeof item === 'boolean');

/** Removes the empty rows from all nested lists. Returns the same object if there are none. */
function cleanNestedLists<Value>(value: Value): Value {
  if (Array.isArray(value)) {
    const hasEmptyRows = value.some(isEmptyRow) && isListOfRows(value);
    const rows = (hasEmptyRows ? removeEmptyRows(value) : value).map(cleanNestedLists);
    return hasEmptyRows || rows.some((row, index) => row !== value[index]) ? (rows as Value) : value;
  }
  if (!isRecord(value)) return value;
  const changes = Object.entries(value).flatMap(([key, field]) => {
    const cleaned = cleanNestedLists(field);
    return cleaned === field ? [] : [[key, cleaned]];
  });
  return changes.length > 0 ? { ...value, ...Object.fromEntries(changes) } : value;
}

export function readRecord<Body>(response: ApiResponse<Body>): NonNullable<Body> {
  if (!isRecord(response.data)) throw new MalformedResponseError('a record', response);
  return cleanNestedLists(response.data) as NonNullable<Body>;
}

/** Null if the body is empty. */
export const readOptionalRecord = <Body>(response: ApiResponse<Body | ''>): NonNullable<Body> | null =>
  response.data ? readRecord(response as ApiResponse<Body>) : null;

export function readNumber(response: ApiResponse<number>): number {
  if (typeof response.data !== 'number') throw new MalformedResponseError('a number', response);
  return response.data;
}

export function readList<Item>(response: ApiResponse<readonly Item[] | null | undefined>): Item[] {
  if (!Array.isArray(response.data)) throw new MalformedResponseError('a list', response);
  return cleanNestedLists(removeEmptyRows(response.data as Item[]));
}

/** In a page with `meta`, a missing `data` means an empty list. */
export function readPage<Page extends { data?: readonly unknown[] | null; meta?: unknown }>(
  response: ApiResponse<Page>,
): Page & { data: NonNullable<Page['data']> } {
  const page = readRecord(response);
  const items = page.data ?? (isRecord(page.meta) ? [] : undefined);
  if (!Array.isArray(items)) throw new MalformedResponseError('a page', response);
  return { ...page, data: removeEmptyRows(items) };
}

/** For services that leave out an empty `data`, even without `meta`. */
export const readPageItems = <Item>(response: ApiResponse<{ data?: readonly Item[] | null }>): Item[] =>
  readList({ ...response, data: readRecord(response).data ?? [] });

/** For lists of the stock service. Removes items without `data`. */
export function readCollection<Data>(
  response: ApiResponse<CollectionListResponse<Data>>,
): CollectionListResponse<Data> {
  const page = readRecord(response);
  if (!Array.isArray(page.items)) throw new MalformedResponseError('a collection', response);
  return { ...page, items: removeEmptyRows(page.items).filter((item) => isRecord(item.data)) };
}

import type { CollectionListResponse } from '@/api/client/responses';
import { isRecord } from '@/services/utils/values';

/*
 * The types of the clients are promises of the backend, not facts. These readers stand between a request and
 * the cache, so that an answer of another shape fails its query instead of the screen that draws it.
 */

interface Answer<Body> {
  data: Body;
  config?: { url?: string };
}

export class MalformedResponseError extends Error {
  constructor(expected: string, { config }: Answer<unknown>) {
    super(`Expected ${expected} from ${config?.url?.split('?')[0] ?? 'the backend'}`);
    this.name = 'MalformedResponseError';
  }
}

/** `{}` tells as little as null. */
const isEmptyRow = (row: unknown) => row == null || (isRecord(row) && Object.keys(row).length === 0);

const withoutHoles = <Item>(items: readonly Item[]) => items.filter((item) => !isEmptyRow(item));

/** A list of numbers or flags is read by position, like a point or a week: it keeps its gaps. */
const isListOfRows = (items: readonly unknown[]) =>
  !items.some((item) => typeof item === 'number' || typeof item === 'boolean');

/** The value without the empty rows of its lists, at every depth. What holds none stays the same object. */
function withoutEmptyRows<Value>(value: Value): Value {
  if (Array.isArray(value)) {
    const hasEmptyRows = value.some(isEmptyRow) && isListOfRows(value);
    const rows = (hasEmptyRows ? withoutHoles(value) : value).map(withoutEmptyRows);
    return hasEmptyRows || rows.some((row, index) => row !== value[index]) ? (rows as Value) : value;
  }
  if (!isRecord(value)) return value;
  const changes = Object.entries(value).flatMap(([key, field]) => {
    const sound = withoutEmptyRows(field);
    return sound === field ? [] : [[key, sound]];
  });
  return changes.length > 0 ? { ...value, ...Object.fromEntries(changes) } : value;
}

/** The body of an answer that must be one record. */
export function readRecord<Body>(answer: Answer<Body>): NonNullable<Body> {
  if (!isRecord(answer.data)) throw new MalformedResponseError('a record', answer);
  return withoutEmptyRows(answer.data) as NonNullable<Body>;
}

/** The body of an answer that is one record, or empty where there is none. */
export const readOptionalRecord = <Body>(answer: Answer<Body | ''>): NonNullable<Body> | null =>
  answer.data ? readRecord(answer as Answer<Body>) : null;

/** The body of an answer that must be a number, like a count. */
export function readNumber(answer: Answer<number>): number {
  if (typeof answer.data !== 'number') throw new MalformedResponseError('a number', answer);
  return answer.data;
}

/** The body of an answer that must be a list. */
export function readList<Item>(answer: Answer<readonly Item[] | null | undefined>): Item[] {
  if (!Array.isArray(answer.data)) throw new MalformedResponseError('a list', answer);
  return withoutEmptyRows(withoutHoles(answer.data as Item[]));
}

/** The body of an answer that must be a page. One that has its `meta` may leave an empty list out. */
export function readPage<Page extends { data?: readonly unknown[] | null; meta?: unknown }>(
  answer: Answer<Page>,
): Page & { data: NonNullable<Page['data']> } {
  const page = readRecord(answer);
  const items = page.data ?? (isRecord(page.meta) ? [] : undefined);
  if (!Array.isArray(items)) throw new MalformedResponseError('a page', answer);
  return { ...page, data: withoutHoles(items) };
}

/** The items of a page from a service that may leave an empty list out altogether, `meta` or not. */
export const readPageItems = <Item>(answer: Answer<{ data?: readonly Item[] | null }>): Item[] =>
  readList({ ...answer, data: readRecord(answer).data ?? [] });

/** The body of an answer that must be a page of a stock collection. An item without its fields says nothing. */
export function readCollection<Data>(
  answer: Answer<CollectionListResponse<Data>>,
): CollectionListResponse<Data> {
  const page = readRecord(answer);
  if (!Array.isArray(page.items)) throw new MalformedResponseError('a collection', answer);
  return { ...page, items: withoutHoles(page.items).filter((item) => isRecord(item.data)) };
}

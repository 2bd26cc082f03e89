/*
 * Serves the stock collections with handlers generated from the API definitions instead of written
 * one by one. The name of an operation decides what it does (list, aggregate, resolve references
 * or find one record), and its path decides which collection it reads. Lists are filtered, then
 * sorted, then cut into pages, while aggregates use the same filter without pages. Draft
 * operations also see records derived from world.bookings.
 */
import type { ApiDefinition } from '@/api/client/defineApi';
import type { CollectionReferencesRequest } from '@/api/client/defineCollectionApi';
import type { CollectionItem } from '@/api/client/responses';
import { stockApis } from '@/api/stock/stockApis';

import { refuse } from '../../Refusal';
import { readRecord } from '../findOrRefuse';
import type { Handler, Handlers, RestCall } from '../routing/handler';

/**
 * Query keys of any other form, such as "size" or "sort", are not treated as conditions.
 */
const CONDITION = /^(\w+)\.(eq|gt|lt)$/;
const DEFAULT_PAGE_SIZE = 20;

/** The only collection whose records belong to a user. */
const PRIVATE_COLLECTION = 'orders_booking_requests';

/**
 * Brings a single value, a list or references to one form: { id: '7' } gives ['7'] and ['a', 'b']
 * stays as it is.
 */
const toValues = (value: unknown): string[] =>
  [value].flat().map((entry) => String((entry as { id?: string } | undefined)?.id ?? entry));

/** "model.eq" matches values or ids of references, "price.gt" and "price.lt" limit a number. */
function applyFilter(items: CollectionItem[], query: URLSearchParams): CollectionItem[] {
  // The set keeps a repeated key from being evaluated twice, since getAll below already collects
  // all its values.
  const fields = new Set([...query.keys()].filter((key) => CONDITION.test(key)));
  return items.filter(({ id, data }) =>
    [...fields].every((key) => {
      const [, field = '', operator] = CONDITION.exec(key)!;
      const value = field === 'id' ? id : data[field];
      // Values of one key are alternatives, whether repeated or separated by commas:
      // "model.eq=a,b&model.eq=c" accepts a, b or c. Different keys must all hold.
      const wanted = query.getAll(key).flatMap((text) => text.split(','));
      // Both limits are exclusive and use the first value only. A record without the field gives
      // NaN and drops out.
      if (operator === 'gt') return Number(value) > Number(wanted[0]);
      if (operator === 'lt') return Number(value) < Number(wanted[0]);
      return toValues(value).some((text) => wanted.includes(text));
    }),
  );
}

function sort(items: CollectionItem[], query: URLSearchParams): CollectionItem[] {
  const keys = query.getAll('sort').flatMap((text) => text.split(','));
  const read = ({ id, data }: CollectionItem, field: string) => (field === 'id' ? id : data[field]);
  // Numbers are compared as numbers, so 9 comes before 10. Everything else is compared as text,
  // with a missing value as an empty string.
  const compare = (a: unknown, b: unknown) =>
    typeof a === 'number' && typeof b === 'number' ? a - b : String(a ?? '').localeCompare(String(b ?? ''));
  // A later key matters only when all earlier ones are equal, and full ties keep their previous
  // order. The copy leaves the given array untouched.
  return [...items].sort((a, b) => {
    for (const key of keys) {
      const field = key.replace(/^-/, '');
      const order = compare(read(a, field), read(b, field));
      if (order !== 0) return key === field ? order : -order;
    }
    return 0;
  });
}

function list(items: CollectionItem[], { query }: RestCall) {
  const found = sort(applyFilter(items, query), query);
  const size = Number(query.get('size') ?? DEFAULT_PAGE_SIZE);
  // Pages count from 1: number 2 with size 20 starts at index 20. The total below counts all
  // matches, not just this page.
  const start = (Number(query.get('number') ?? 1) - 1) * size;
  return { items: found.slice(start, start + size), total: found.length };
}

/** The distinct values of the fields. References are returned in the format of the filter. */
function aggregate(items: CollectionItem[], { query }: RestCall) {
  const fields = query.get('options.fields')?.split(',') ?? [];
  const found = applyFilter(items, query);
  return Object.fromEntries(
    fields.map((field) => {
      // Values become JSON text because a Set would treat two equal reference objects as
      // different. The key is renamed to the spelling that findReferences expects. Records without
      // the field add nothing.
      const texts = found.flatMap(({ data }) =>
        data[field] === undefined
          ? []
          : JSON.stringify(data[field]).replaceAll('"collectionId":', '"collection_id":'),
      );
      return [field, [...new Set(texts)].map((text) => JSON.parse(text) as unknown)];
    }),
  );
}

function findReferences({ world, body }: RestCall) {
  const { data = [] } = readRecord<CollectionReferencesRequest>(body);
  return {
    items: data.flatMap((reference) => {
      const collection = world.stock[reference.collection_id] ?? [];
      // An unknown reference is silently left out, so the response can be shorter than the
      // request. The rest keep the requested order.
      return collection.find(({ id }) => id === reference.id) ?? [];
    }),
  };
}

/** Records that only the draft store contains: booked cars and the user's own booking requests. */
function listUnpublished(collection: string, { world, user }: RestCall): CollectionItem[] {
  // A booking without a vehicle contributes nothing.
  if (collection === 'vehicles_vehicles') return world.bookings.flatMap(({ vehicle }) => vehicle ?? []);
  if (collection !== PRIVATE_COLLECTION) return [];
  return world.bookings
    .filter(({ userId }) => userId === user?.id)
    .map(({ record, request }) => ({ id: record.bookingRequestId, data: { ...request } }));
}

/** All collections have the same operations. */
function createHandlers({ group, operations }: ApiDefinition): [name: string, handler: Handler][] {
  return Object.entries(operations).flatMap(([name, { path }]) => {
    // For a path with a leading slash, index 3 is the third segment, because the split starts with
    // an empty string.
    const collection = path.split('/')[3] ?? '';
    const isDraft = name.endsWith('Draft');
    // The private collection gets no handler outside the draft store.
    if (collection === PRIVATE_COLLECTION && !isDraft) return [];
    // The collection is read on each call, not when the handlers are built, so later changes in
    // the world are visible.
    const onItems =
      (respond: (items: CollectionItem[], call: RestCall) => unknown): Handler =>
      (call) =>
        respond(
          [...(call.world.stock[collection] ?? []), ...(isDraft ? listUnpublished(collection, call) : [])],
          call,
        );
    const find = onItems(
      (items, { params }) =>
        items.find(({ id }) => id === params.id) ?? refuse(404, 'not_found', 'No record has this id.'),
    );
    // An operation with none of these prefixes is treated as a search by id.
    const handler = name.startsWith('contentList')
      ? onItems(list)
      : name.startsWith('contentAggregate')
        ? onItems(aggregate)
        : name.startsWith('contentReferences')
          ? findReferences
          : find;
    return [[`${group}.${name}`, handler]];
  });
}

export const handlers: Handlers = Object.fromEntries(
  stockApis.flatMap(({ definition }) => createHandlers(definition)),
);

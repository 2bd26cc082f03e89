import { type ApiClass, defineApi } from './defineApi';
import { type Operation, json, op, query, spread } from './operation';
import type { CollectionItem, CollectionListResponse } from './responses';

/** Pages count from 1. */
export type CollectionPage = { number?: number; size?: number };

/** "eq" takes one value, a list, or several ids joined by ","; "gt" and "lt" bound a number. */
export type CollectionCondition = {
  eq?: string | number | boolean | readonly (string | number)[];
  gt?: number;
  lt?: number;
};

export type CollectionFilter = Record<string, CollectionCondition | undefined>;

/** A pointer to a record of any collection, as records hold it. */
export interface CollectionReference {
  id: string;
  collectionId: string;
  disabled?: boolean;
}

/** The same pointer as the references operations take it. */
export interface ReferenceToFind {
  id: string;
  collection_id: string;
  disabled?: boolean;
}

export interface CollectionReferencesRequest {
  data: ReferenceToFind[];
}

/**
 * The different values of each requested field, ready for a references operation. A field that holds lists gives
 * a list of lists.
 */
export type CollectionAggregate = Record<string, (ReferenceToFind | ReferenceToFind[])[]>;

type SharedOperations<Stem extends string, Data> = {
  readonly [Name in `contentGet${Stem}` | `contentGet${Stem}Draft`]: Operation<
    [id: string],
    CollectionItem<Data>
  >;
} & {
  /** References lead into any collection, so the items are not of this one. */
  readonly [Name in `contentReferences${Stem}`]: Operation<
    [references?: CollectionReferencesRequest],
    { items: CollectionItem[] }
  >;
};

type FilteredOperations<Stem extends string, Data> = SharedOperations<Stem, Data> & {
  readonly [Name in `contentAggregate${Stem}`]: Operation<
    [fields?: string, filter?: CollectionFilter],
    CollectionAggregate
  >;
} & {
  readonly [Name in `contentList${Stem}`]: Operation<
    [page?: CollectionPage, sort?: readonly string[], filter?: CollectionFilter],
    CollectionListResponse<Data>
  >;
};

type PlainOperations<Stem extends string, Data> = SharedOperations<Stem, Data> & {
  readonly [Name in `contentAggregate${Stem}`]: Operation<[fields?: string], CollectionAggregate>;
} & {
  readonly [Name in `contentList${Stem}`]: Operation<
    [page?: CollectionPage, sort?: readonly string[]],
    CollectionListResponse<Data>
  >;
};

/** The five operations of one stock collection; "VehiclesModels" stands for the collection "vehicles_models". */
export function defineCollectionApi<Stem extends string, Data = Record<string, unknown>>(
  stem: Stem,
): ApiClass<`Content${Stem}Api`, FilteredOperations<Stem, Data>> {
  return define(stem, [spread('filter')]) as ApiClass<`Content${Stem}Api`, FilteredOperations<Stem, Data>>;
}

/** The same for the media collections, which cannot be filtered. */
export function defineUnfilteredCollectionApi<Stem extends string, Data = Record<string, unknown>>(
  stem: Stem,
): ApiClass<`Content${Stem}Api`, PlainOperations<Stem, Data>> {
  return define(stem, []) as ApiClass<`Content${Stem}Api`, PlainOperations<Stem, Data>>;
}

function define(stem: string, filter: ReturnType<typeof spread>[]): unknown {
  const collection = stem.replace(/(?!^)[A-Z]/g, '_$&').toLowerCase();
  const path = `/v1/collections/${collection}`;
  return defineApi(`Content${stem}Api`, '/stock', {
    [`contentAggregate${stem}`]: op('GET', `${path}/aggregate`, [
      query('options.fields', 'skipEmpty'),
      ...filter,
    ]),
    [`contentGet${stem}`]: op('GET', `${path}/{id}`),
    [`contentGet${stem}Draft`]: op('GET', `${path}/draft/{id}`),
    [`contentList${stem}`]: op('GET', path, [spread('page'), query('sort'), ...filter]),
    [`contentReferences${stem}`]: op('POST', `${path}/references`, [json('references')]),
  });
}

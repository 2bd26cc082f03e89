import { type ApiClass, defineApi } from './defineApi';
import { type Operation, json, op, query, spread } from './operation';
import type { CollectionItem, CollectionListResponse } from './responses';

/** The first page is 1. */
export type CollectionPage = { number?: number; size?: number };

/** "eq" matches one value, a list, or ids joined by ",". "gt" and "lt" limit a number. */
export type CollectionCondition = {
  eq?: string | number | boolean | readonly (string | number)[];
  gt?: number;
  lt?: number;
};

export type CollectionFilter = Record<string, CollectionCondition | undefined>;

/** A reference to a record of any collection, as other records contain it. */
export interface CollectionReference {
  id: string;
  collectionId: string;
  disabled?: boolean;
}

/** The same reference in the format of the references operations. */
export interface ReferenceToFind {
  id: string;
  collection_id: string;
  disabled?: boolean;
}

export interface CollectionReferencesRequest {
  data: ReferenceToFind[];
}

/** Distinct values of each requested field, for a references operation. Fields with lists return lists. */
export type CollectionAggregate = Record<string, (ReferenceToFind | ReferenceToFind[])[]>;

type SharedOperations<Stem extends string, Data> = {
  readonly [Name in `contentGet${Stem}` | `contentGet${Stem}Draft`]: Operation<
    [id: string],
    CollectionItem<Data>
  >;
} & {
  /** The result contains records of other collections, so the type of `Data` does not apply. */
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

/** The five operations of a stock collection. `Stem` is "VehiclesModels" for "vehicles_models". */
export function defineCollectionApi<Stem extends string, Data = Record<string, unknown>>(
  stem: Stem,
): ApiClass<`Content${Stem}Api`, FilteredOperations<Stem, Data>> {
  return define(stem, [spread('filter')]) as ApiClass<`Content${Stem}Api`, FilteredOperations<Stem, Data>>;
}

/** The same for media collections, which have no filter. */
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

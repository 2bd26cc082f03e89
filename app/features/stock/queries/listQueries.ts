/*
 * Queries for lists of models and cars and for the data around them: the count, example cars,
 * filter choices and tags. The two infinite queries take their paging from `collectionPagesOf` and
 * add their own request, filter and sorting. The keys of the car lists, the count and the example
 * cars begin with `vehiclesAll`, so one prefix reaches them together, while the filter choices and
 * tags have other prefixes. Where a query accepts options, they are spread last and replace the
 * defaults, including `enabled`.
 */
import { useInfiniteQuery, useQuery } from '@tanstack/react-query';
import { type InfiniteData, type QueryKey } from '@tanstack/react-query';

import type { CollectionFilter } from '@/api/client/defineCollectionApi';
import type { CollectionItem, CollectionListResponse } from '@/api/client/responses';
import type {
  StockColoredRecord,
  StockMedia,
  StockModel,
  StockTag,
  StockVehicle,
} from '@/api/stock/vehicleRecords';
import { RudeModelsApi, VehiclesApi, VehiclesTagsApi } from '@/services/backend/registry/stock';
import type { PagedQueryOverrides, QueryOverrides } from '@/services/query/queryOverrides';
import { readCollection, readRecord } from '@/services/query/responses';
import { uniqueById } from '@/services/utils/values';

import {
  HALF_HOUR,
  QUARTER_HOUR,
  type References,
  collectionPagesOf,
  readItems,
  toReferencesRequest,
} from './collections';
import { stockKeysEnum } from './keys';
import { type StockBrands, useRudeBrandsQuery } from './referenceQueries';

export const itemsCountPerPage = 4;
const { modelsAll, tagsDetail, vehiclesAll } = stockKeysEnum;
/**
 * The fields whose values are offered as filters. The price is not among them, because it is a
 * range and gets its own group without items.
 */
const FILTER_FIELDS = 'drivetrain,engine,exterior,gearbox,model,version,logisticStatus,tags';
/**
 * For requests that need only the first match or the total, which counts all matches whatever the
 * page size is.
 */
const FIRST_ONLY = { number: 1, size: 1 };
/**
 * The id decides between cars with the same price. Without it their order could differ between
 * requests, and a car could appear on two pages or on none.
 */
const priceSorts = { asc: ['price', 'id'], desc: ['-price', 'id'] };

type Page<Data> = CollectionListResponse<Data>;

/** The values of one field for all cars of a model. */
export interface StockFilterGroup {
  filterKey: string;
  items: CollectionItem<StockColoredRecord>[];
}

/**
 * Joins the brand ids into one value: the keys 3 and 8 become "3,8".
 */
const getBrandFilter = (brands: StockBrands = {}) => ({ brand: { eq: Object.keys(brands).join(',') } });

/**
 * Doesn't wait for the brands by itself, so the caller has to pass `enabled`, as `useStockModels`
 * does. With a page size of 4 and a total of 9 it loads pages 1 to 3 and then stops, because 9 is
 * not more than 12.
 */
export const useStockModelsInfiniteQuery = (
  brands?: StockBrands,
  pageSize = 5,
  options?: PagedQueryOverrides<Page<StockModel>>,
) =>
  useInfiniteQuery<Page<StockModel>, Error, InfiniteData<Page<StockModel>>, QueryKey, number>({
    queryKey: [modelsAll, brands],
    ...collectionPagesOf(pageSize, (page) =>
      RudeModelsApi.contentListVehiclesModels(page, undefined, getBrandFilter(brands)),
    ),
    ...options,
  });

/**
 * Without a price order the cars are sorted by id, which still gives the pages a fixed order.
 */
export const useInfiniteStockVehiclesQuery = (
  filter: CollectionFilter = {},
  priceOrder?: 'asc' | 'desc',
  options?: PagedQueryOverrides<Page<StockVehicle>>,
) =>
  useInfiniteQuery<Page<StockVehicle>, Error, InfiniteData<Page<StockVehicle>>, QueryKey, number>({
    queryKey: [vehiclesAll, filter],
    ...collectionPagesOf(itemsCountPerPage, (page) =>
      VehiclesApi.contentListVehiclesVehicles(page, priceOrder ? priceSorts[priceOrder] : ['id'], filter),
    ),
    ...options,
  });

/**
 * Counts the cars of the app's brands. Cars without a price are included here, unlike in
 * `useCheapestCarQuery`.
 */
export function useStockCountQuery(options?: QueryOverrides<number>) {
  const brands = useRudeBrandsQuery().data;
  return useQuery({
    queryKey: [vehiclesAll, 'count'],
    // Requests a page with one car and uses only its `total`.
    queryFn: async () =>
      readCollection(
        await VehiclesApi.contentListVehiclesVehicles(FIRST_ONLY, ['id'], getBrandFilter(brands)),
      ).total,
    enabled: !!brands,
    ...options,
  });
}

/** Prefix of the queries in the cards of the models. */
const getExampleCarsQueryKey = () => [vehiclesAll, 'example'] as const;

/** A model's cheapest car with a price. `total` is the number of cars with a price. */
export const useCheapestCarQuery = (modelId: string) =>
  useQuery({
    queryKey: [...getExampleCarsQueryKey(), { model: { eq: modelId } }],
    // The price condition is needed for the sorting too: a car with the price 0 would otherwise
    // come first as the cheapest. For 7 cars with a price, `items` has one car and `total` is 7.
    queryFn: async () =>
      readCollection(
        await VehiclesApi.contentListVehiclesVehicles(FIRST_ONLY, priceSorts.asc, {
          model: { eq: modelId },
          price: { gt: 0 },
        }),
      ),
    staleTime: HALF_HOUR,
  });

/**
 * Runs only if the caller wants the pictures and the car has references to some.
 */
export const useCheapestCarPicturesQuery = (media: References, isEnabled: boolean) =>
  useQuery({
    queryKey: [...getExampleCarsQueryKey(), 'references', media],
    queryFn: async () =>
      readItems<StockMedia>(await VehiclesApi.contentReferencesVehiclesVehicles(toReferencesRequest(media))),
    staleTime: HALF_HOUR,
    enabled: isEnabled && !!media?.length,
  });

export const useAggregateVehicleFiltersQuery = (
  modelId: string,
  options?: QueryOverrides<StockFilterGroup[]>,
) =>
  useQuery({
    queryKey: ['vehicles/filters', 'aggregate', modelId],
    // Works in two steps: the first request returns references grouped by field, and one further
    // request per field turns them into items.
    queryFn: async (): Promise<StockFilterGroup[]> => {
      const fields = readRecord(
        await VehiclesApi.contentAggregateVehiclesVehicles(FILTER_FIELDS, { model: { eq: modelId } }),
      );
      // The requests run in parallel, and the results keep the order of the fields. If one request
      // fails, the whole query fails.
      const groups = await Promise.all(
        Object.entries(fields).map(async ([filterKey, values]) => {
          // A field can be null. Tags come as lists within the list, so [[a, b], [a]] is flattened
          // to a, b, a and reduced to a, b below.
          const items = readItems<StockColoredRecord>(
            await VehiclesApi.contentReferencesVehiclesVehicles({ data: (values ?? []).flat() }),
          );
          // Duplicates: the response contains a tag once for each combination of tags.
          return { filterKey, items: uniqueById(items) };
        }),
      );
      // Price comes first, then the fields in reverse order of the response: engine, exterior
      // becomes price, exterior, engine.
      return [{ filterKey: 'price', items: [] }, ...groups.reverse()];
    },
    staleTime: QUARTER_HOUR,
    ...options,
  });

/**
 * Tags are never stale once loaded. A car without tags sends no request.
 */
export const useStockVehicleTagsQuery = (
  tags: References,
  options?: QueryOverrides<CollectionItem<StockTag>[]>,
) =>
  useQuery({
    queryKey: [tagsDetail, tags],
    queryFn: async () =>
      readItems<StockTag>(await VehiclesTagsApi.contentReferencesVehiclesTags(toReferencesRequest(tags))),
    staleTime: Infinity,
    enabled: !!tags?.length,
    ...options,
  });

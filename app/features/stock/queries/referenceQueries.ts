import { useQuery, queryOptions } from '@tanstack/react-query';

import type { CollectionReferencesRequest } from '@/api/client/defineCollectionApi';
import type { CollectionItem } from '@/api/client/responses';
import type {
  StockColoredRecord,
  StockMedia,
  StockModel,
  StockNamedRecord,
} from '@/api/stock/vehicleRecords';
import {
  ContentVehiclesLogisticStatusesApi,
  RudeBenefitsApi,
  RudeBrandsApi,
  RudeMediaApi,
  RudeModelsApi,
  RudeSpecificationGroupsApi,
  RudeSpecificationNamesApi,
  RudeSpecificationValuesApi,
  RudeVehiclesOptionGroupsApi,
  RudeVehiclesOptionsApi,
} from '@/services/backend/registry/stock';
import type { QueryOverrides } from '@/services/query/queryOverrides';
import { readCollection } from '@/services/query/responses';
import { BrandConfigEnum } from '@/ui/theme/themeConfig';

import {
  HALF_HOUR,
  type References,
  WHOLE_COLLECTION,
  readItem,
  readItems,
  toReferencesRequest,
} from './collections';
import { stockKeysEnum } from './keys';

const { vehiclesDetail } = stockKeysEnum;
const APP_BRANDS: string[] = [BrandConfigEnum.Arvel, BrandConfigEnum.Lunaro];

type Items = CollectionItem[];
export type StockBrand = CollectionItem<StockNamedRecord>;
/** The keys are the platform's ids. */
export type StockBrands = Record<string, StockBrand>;

const getReferencesOptions = <Data>(
  key: string[],
  references: References,
  request: (body: CollectionReferencesRequest) => Promise<{ data: { items: Items } }>,
) =>
  queryOptions<CollectionItem<Data>[]>({
    queryKey: [vehiclesDetail, ...key, references],
    queryFn: async () => readItems<Data>(await request(toReferencesRequest(references))),
    staleTime: HALF_HOUR,
    enabled: !!references?.length,
  });

function useReferences(
  options: QueryOverrides<Items> | undefined,
  ...args: Parameters<typeof getReferencesOptions>
) {
  return useQuery<Items>({ ...getReferencesOptions<Record<string, unknown>>(...args), ...options });
}

const useFixedList = (
  key: string[],
  request: () => Promise<{ data: { items: Items } }>,
  options?: QueryOverrides<Items>,
) =>
  useQuery<Items>({
    queryKey: [vehiclesDetail, ...key],
    queryFn: async () => readItems(await request()),
    staleTime: Infinity,
    ...options,
  });

export const getRudeMediaQueryOptions = (references: References) =>
  getReferencesOptions<StockMedia>(['media'], references, (body) =>
    RudeMediaApi.contentReferencesMedia(body),
  );

export const useRudeBenefitsQuery = (references: References, options?: QueryOverrides<Items>) =>
  useReferences(options, ['benefits'], references, (body) =>
    RudeBenefitsApi.contentReferencesVehiclesBenefits(body),
  );

export const useRudeSpecificationValuesQuery = (references: References, options?: QueryOverrides<Items>) =>
  useReferences(options, ['specifications', 'values'], references, (body) =>
    RudeSpecificationValuesApi.contentReferencesVehiclesSpecificationsValues(body),
  );

export const useRudeVehicleOptionsQuery = (references: References, options?: QueryOverrides<Items>) =>
  useReferences(options, ['options', 'references'], references, (body) =>
    RudeVehiclesOptionsApi.contentReferencesVehiclesOptions(body),
  );

export const useRudeSpecificationGroupsQuery = (options?: QueryOverrides<Items>) =>
  useFixedList(
    ['specifications', 'groups'],
    () => RudeSpecificationGroupsApi.contentListVehiclesSpecificationsGroups(undefined, ['position']),
    options,
  );

export const useRudeSpecificationNamesQuery = (options?: QueryOverrides<Items>) =>
  useFixedList(
    ['specifications', 'names'],
    () => RudeSpecificationNamesApi.contentListVehiclesSpecifications(undefined, ['position']),
    options,
  );

export const useRudeVehicleOptionGroupsQuery = (options?: QueryOverrides<Items>) =>
  useFixedList(
    ['options', 'groups'],
    () => RudeVehiclesOptionGroupsApi.contentListVehiclesOptionsGroups(),
    options,
  );

export const useRudeModelInfoQuery = (modelId: string, options?: QueryOverrides<StockModel>) =>
  useQuery({
    queryKey: ['shop', 'vehicles', 'models', modelId],
    queryFn: async () => readItem(await RudeModelsApi.contentGetVehiclesModels(modelId)).data,
    ...options,
  });

export const getRudeBrandQueryKey = (brandId: string) => [vehiclesDetail, 'brands', brandId] as const;

export const useRudeBrandQuery = (brandId: string, options?: QueryOverrides<StockBrand>) =>
  useQuery({
    queryKey: getRudeBrandQueryKey(brandId),
    queryFn: async () => readItem(await RudeBrandsApi.contentGetVehiclesBrands(brandId)),
    staleTime: Infinity,
    ...options,
  });

/** The platform has more brands than the two that the app sells. */
export const useRudeBrandsQuery = (options?: QueryOverrides<StockBrands>) =>
  useQuery({
    queryKey: [vehiclesDetail, 'brands', 'al'],
    queryFn: async ({ client }): Promise<StockBrands> => {
      const { items } = readCollection(await RudeBrandsApi.contentListVehiclesBrands(WHOLE_COLLECTION));
      const brands = items.filter(({ data }) => APP_BRANDS.includes(data?.name?.toUpperCase()));
      for (const brand of brands) client.setQueryData(getRudeBrandQueryKey(brand.id), brand);
      return Object.fromEntries(brands.map((brand) => [brand.id, brand]));
    },
    staleTime: Infinity,
    ...options,
  });

/** The delivery status of a car. Its id also identifies the warehouse. */
export const useRudeLogisticStatusByIdQuery = (
  id: string | undefined,
  options?: QueryOverrides<CollectionItem<StockColoredRecord>>,
) =>
  useQuery({
    queryKey: ['logistic-status', id],
    queryFn: async () =>
      readItem(await ContentVehiclesLogisticStatusesApi.contentGetVehiclesLogisticStatuses(id ?? '')),
    staleTime: Infinity,
    enabled: !!id,
    ...options,
  });

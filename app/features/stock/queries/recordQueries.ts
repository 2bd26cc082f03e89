/*
 * Loads single items by id, and with `useStockDetail` one car together with what it refers to.
 * Loading goes in steps: the car gives the ids of its exterior, engine, version and model, and the
 * loaded version gives the id for the features. A query whose id is still unknown is disabled, so
 * the steps need no other coordination. The draft flag is part of the keys of the car and its
 * records, so draft and published copies are cached apart. The features and the media are
 * requested without this flag.
 */
import { useQuery, queryOptions } from '@tanstack/react-query';

import type { CollectionItem } from '@/api/client/responses';
import type { ShopModelInfoResponse } from '@/api/shop/ShopModelInfoApi';
import { CarFeaturesApi } from '@/services/backend/registry/content';
import { ShopModelInfoApi } from '@/services/backend/registry/shop';
import {
  RudeDrivetrainsApi,
  RudeEnginesApi,
  RudeExteriorsApi,
  RudeGearboxesApi,
  RudeModelsApi,
  RudeVersionsApi,
  VehiclesApi,
} from '@/services/backend/registry/stock';
import type { QueryOverrides } from '@/services/query/queryOverrides';
import { readOptionalRecord, readPage } from '@/services/query/responses';

import { QUARTER_HOUR, readItem } from './collections';
import { contentKeysEnum, getVehicleDetailRudeQueryKey, stockKeysEnum } from './keys';
import { getRudeMediaQueryOptions } from './referenceQueries';

/**
 * The features are requested as a single page, so this is also the largest number that a car can
 * show.
 */
const MAX_FEATURES = 100;

type Read<Data> = (id: string) => Promise<{ data: CollectionItem<Data> }>;

/** Many cars refer to the same items, so they are never stale. Items of booked cars are only in the draft store. */
const defineRecord =
  <Data>(suffix: string, readPublished: Read<Data>, readDraft: Read<Data>) =>
  (id = '', isDraft = false) =>
    queryOptions({
      queryKey: [...getVehicleDetailRudeQueryKey(id, isDraft), suffix],
      // The flag selects the store. It is in the key as well, otherwise the draft request could be
      // answered with a cached published item.
      queryFn: async () => readItem(await (isDraft ? readDraft : readPublished)(id)),
      staleTime: Infinity,
      enabled: !!id,
    });

/**
 * For the id "e1" the key is vehicles/detail, false, e1, exteriors/detail. The arrow functions
 * call each method on its own API object, so `this` stays set.
 */
export const getStockVehicleExteriorByIdQueryOptions = defineRecord(
  'exteriors/detail',
  (id) => RudeExteriorsApi.contentGetVehiclesExteriors(id),
  (id) => RudeExteriorsApi.contentGetVehiclesExteriorsDraft(id),
);
export const getStockVehicleEngineByIdQueryOptions = defineRecord(
  'engines/detail',
  (id) => RudeEnginesApi.contentGetVehiclesEngines(id),
  (id) => RudeEnginesApi.contentGetVehiclesEnginesDraft(id),
);
export const getStockVersionsByIdQueryOptions = defineRecord(
  'versions/detail',
  (id) => RudeVersionsApi.contentGetVehiclesVersions(id),
  (id) => RudeVersionsApi.contentGetVehiclesVersionsDraft(id),
);
export const getStockModelsByIdQueryOptions = defineRecord(
  'models/detail',
  (id) => RudeModelsApi.contentGetVehiclesModels(id),
  (id) => RudeModelsApi.contentGetVehiclesModelsDraft(id),
);
export const getStockVehicleDrivetrainByIdQueryOptions = defineRecord(
  'drivetrains/detail',
  (id) => RudeDrivetrainsApi.contentGetVehiclesDrivetrains(id),
  (id) => RudeDrivetrainsApi.contentGetVehiclesDrivetrainsDraft(id),
);
export const getStockVehicleGearboxByIdQueryOptions = defineRecord(
  'gearbox/detail',
  (id) => RudeGearboxesApi.contentGetVehiclesGearboxes(id),
  (id) => RudeGearboxesApi.contentGetVehiclesGearboxesDraft(id),
);

/**
 * The second part is a string where the keys of single items have the draft flag, so the two can't
 * collide, although they share the first part.
 */
export const getCarFeaturesQueryKey = (versionIds: readonly string[]) =>
  [stockKeysEnum.vehiclesDetail, contentKeysEnum.carFeaturesAll, versionIds] as const;

type Order = 'asc' | 'desc';
interface CarFeaturesRequest {
  pageTake?: number;
  pageSkip?: number;
  sortSort?: Order;
  sortCreatedAt?: Order;
  filterVersions: string[];
}

/**
 * Each request value is part of the key, so another page or order is cached separately.
 */
export const getCarFeaturesAllQueryOptions = ({
  pageTake,
  pageSkip,
  sortSort,
  sortCreatedAt,
  filterVersions,
}: CarFeaturesRequest) =>
  queryOptions({
    queryKey: [...getCarFeaturesQueryKey(filterVersions), pageTake, pageSkip, sortSort, sortCreatedAt],
    // The API takes its arguments by position. The three empty lists fill the places before the
    // versions and must stay.
    queryFn: async () =>
      readPage(
        await CarFeaturesApi.carFeatureControllerFindMany(
          pageTake,
          pageSkip,
          sortSort,
          sortCreatedAt,
          [],
          [],
          [],
          filterVersions,
        ),
      ),
    staleTime: Infinity,
  });

/**
 * Loads a car and all items that it refers to. Each `…Response` is undefined until it has loaded. Screens
 * must wait for `vehicleQuery`, the others are optional. `queries` contains all of them.
 */
export function useStockDetail(vehicleId = '', isDraftEnvironment = false) {
  // Sets no `staleTime`, unlike the records below, so the default of the query client decides when
  // the car is loaded again.
  const vehicleQuery = useQuery({
    queryKey: getVehicleDetailRudeQueryKey(vehicleId, isDraftEnvironment),
    queryFn: async () =>
      readItem(
        await (isDraftEnvironment
          ? VehiclesApi.contentGetVehiclesVehiclesDraft(vehicleId)
          : VehiclesApi.contentGetVehiclesVehicles(vehicleId)),
      ),
    enabled: !!vehicleId,
  });
  // Undefined until the car has loaded. The ids below are then undefined too, and their queries
  // wait.
  const vehicle = vehicleQuery.data?.data;
  const exterior = useQuery(
    getStockVehicleExteriorByIdQueryOptions(vehicle?.exterior?.id, isDraftEnvironment),
  );
  const engine = useQuery(getStockVehicleEngineByIdQueryOptions(vehicle?.engine?.id, isDraftEnvironment));
  const version = useQuery(getStockVersionsByIdQueryOptions(vehicle?.version?.id, isDraftEnvironment));
  const model = useQuery(getStockModelsByIdQueryOptions(vehicle?.model?.id, isDraftEnvironment));
  // Taken from the loaded version, not from the car's reference, so the features start only after
  // the version has arrived. If the version fails, they are not requested.
  const versionId = version.data?.id;
  // `enabled` must come after the spread options. Without it a request with an empty version list
  // would go out before the version is known.
  const features = useQuery({
    ...getCarFeaturesAllQueryOptions({
      pageTake: MAX_FEATURES,
      pageSkip: 0,
      filterVersions: versionId ? [versionId] : [],
    }),
    enabled: !!versionId,
  });
  const media = useQuery(getRudeMediaQueryOptions(vehicle?.media));

  // The media are kept out of this list, so loading them again doesn't set `isRefetching`. They do
  // count for `isLoading` and are part of `queries`.
  const records = [vehicleQuery, exterior, engine, version, model, features];
  const queries = [...records, media];
  return {
    vehicleDetailResponse: vehicleQuery.data,
    vehicleExteriorResponse: exterior.data,
    vehicleEngineResponse: engine.data,
    vehicleVersionResponse: version.data,
    vehicleModelResponse: model.data,
    carFeaturesResponse: features.data,
    mediaReferences: media.data,
    isLoading: queries.some(({ isLoading }) => isLoading),
    isRefetching: records.some(({ isRefetching }) => isRefetching),
    vehicleQuery,
    queries,
  };
}

/**
 * Derived from the hook, so a new field in its result appears here by itself.
 */
export type StockDetail = ReturnType<typeof useStockDetail>;

/**
 * Finds a model by name, not by id, and optionally by year. The result can be null, which differs
 * from undefined while loading.
 */
export const useShopCarModelInfoQuery = (
  modelName: string | undefined,
  year?: string,
  options?: QueryOverrides<ShopModelInfoResponse | null>,
) =>
  useQuery({
    queryKey: ['shop', 'cars', modelName, year],
    // The empty name only satisfies the type, because the query is disabled without a model name.
    queryFn: async () =>
      readOptionalRecord(await ShopModelInfoApi.shopModelInfoControllerFind(modelName ?? '', year)),
    staleTime: QUARTER_HOUR,
    enabled: !!modelName,
    ...options,
  });

/*
 * Holds the calculator's requests to the garage service and the query hooks around them. The
 * parameters grow with the user's choices: models need a brand, types also a model and version,
 * prices also a type, and the additional works and the calculation also a dealer point. Query keys
 * hold the app's brand, while the requests send the result of `getLSBrandEnv`. `options` is spread
 * last in each hook, so a caller can override settings such as `enabled`.
 */
import { useQuery } from '@tanstack/react-query';

import type {
  LSAdditionalWork,
  LSCalculatorCarFamily,
  LSMaintenanceCalculation,
  LSMaintenanceKind,
} from '@/api/garage/calculatorRecords';
import { GarageApi } from '@/services/backend/registry/garage';
import type { QueryOverrides } from '@/services/query/queryOverrides';
import { readList, readRecord } from '@/services/query/responses';
import { getLSBrandEnv } from '@/services/utils/brands';
import type { BrandConfigEnum } from '@/ui/theme/themeConfig';

import { type AuxiliaryWorks, getAuxiliaryWorksString } from './auxiliaryWorks';

export interface CalculatorTOParams {
  /** Id of the model family. */
  modelId: number;
  versionId: number;
  /**
   * Must come from the same type record as `toTypeId`, so the two change together.
   */
  serviceBookId: number;
  /** `ServiceBookColumnId`. */
  toTypeId: number;
  brand: BrandConfigEnum;
}

export interface CalculatorTOSelection extends CalculatorTOParams {
  dealerPointId: number;
}

/**
 * Kept apart from the hook so that the VIN lookup can load the list of another brand outside
 * rendering. A direct call neither reads nor fills the query cache.
 */
export const fetchCalculatorTOModels = async (brand: BrandConfigEnum | null) =>
  readList(
    await GarageApi.v1ServiceMaintenanceCalculatorNewGetCarFamilyAndVersionListGet(getLSBrandEnv(brand)),
  );

export const useCalculatorTOModelsQuery = (
  brand: BrandConfigEnum | null,
  options?: QueryOverrides<LSCalculatorCarFamily[]>,
) =>
  useQuery({
    queryKey: ['calcTO', 'models', brand],
    queryFn: () => fetchCalculatorTOModels(brand),
    staleTime: 15 * 60_000,
    ...options,
  });

/** With `carId`, the type that is due for this car has `IsSelected`. */
export const useCalculatorTOTypesQuery = (
  brand: BrandConfigEnum | null,
  modelId: number | null,
  versionId: number | null,
  carId: number | null,
  options?: QueryOverrides<LSMaintenanceKind[]>,
) =>
  useQuery({
    queryKey: ['calcTO', 'types', { brand, modelId, versionId, carId }],
    // Missing ids are sent as 0, so the caller should keep the query disabled until the model and
    // version are known, as the type step does. A `carId` of null or 0 is left out of the request.
    queryFn: async () =>
      readList(
        await GarageApi.v1ServiceMaintenanceCalculatorNewGetMaintenanceInfoGet(
          modelId ?? 0,
          versionId ?? 0,
          getLSBrandEnv(brand),
          carId || undefined,
        ),
      ),
    staleTime: 20 * 60_000,
    ...options,
  });

/** Dealer point id → price in roubles. */
export type DealerPointCosts = Record<number, number>;

export const useDealerPointCostsQuery = (
  params: CalculatorTOParams,
  options?: QueryOverrides<DealerPointCosts>,
) =>
  useQuery({
    queryKey: ['calcTO', 'dealer-costs', params],
    queryFn: async (): Promise<DealerPointCosts> => {
      const response = await GarageApi.v1ServiceMaintenanceCalculatorNewGetMaintenancePriceGet(
        params.modelId,
        params.versionId,
        params.serviceBookId,
        params.toTypeId,
        getLSBrandEnv(params.brand),
      );
      // Records without a dealer point id are dropped, and a missing price becomes 0. If an id
      // occurs twice, the last price stays: 100 and then 120 for point 5 give `{ 5: 120 }`.
      return Object.fromEntries(
        readList(response).flatMap(({ DealerPointId, Price }) =>
          DealerPointId ? [[DealerPointId, Price ?? 0]] : [],
        ),
      );
    },
    staleTime: 20 * 60_000,
    ...options,
  });

/**
 * Both operations that use this take the same six leading arguments by position, so the order must
 * not change. `as const` makes the result a tuple, which TypeScript needs to spread it into a
 * parameter list.
 */
const toArguments = ({
  modelId,
  versionId,
  dealerPointId,
  serviceBookId,
  toTypeId,
  brand,
}: CalculatorTOSelection) =>
  [modelId, versionId, dealerPointId, serviceBookId, toTypeId, getLSBrandEnv(brand)] as const;

export const useAuxiliaryWorksQuery = (
  params: CalculatorTOSelection,
  options?: QueryOverrides<LSAdditionalWork[]>,
) =>
  useQuery({
    queryKey: ['calcTO', 'auxiliaryWorks', params],
    queryFn: async () =>
      readList(
        await GarageApi.v1ServiceMaintenanceCalculatorNewGetAdditionalWorksGet(...toArguments(params)),
      ),
    ...options,
  });

export const useTOCalculationQuery = (
  params: CalculatorTOSelection & { auxiliaryWorks?: AuxiliaryWorks },
  options?: QueryOverrides<LSMaintenanceCalculation>,
) =>
  useQuery({
    queryKey: ['calcTO', 'calculation', params],
    queryFn: async (): Promise<LSMaintenanceCalculation> => {
      const works = getAuxiliaryWorksString(params.auxiliaryWorks);
      const response = await GarageApi.v1ServiceMaintenanceCalculatorNewGetCalculationGet(
        ...toArguments(params),
        works,
      );
      const { MainWorks, MainItems, TimeRecords } = readRecord(response);
      // Each nested list is put into a copy of the response, so that `readList` can treat it like
      // a list of its own. Missing works and items become empty lists, but missing `TimeRecords`
      // must stay missing: `getTimeRecordsOptions` offers every full hour without a list and no
      // times at all for an empty one.
      return {
        MainWorks: readList({ ...response, data: MainWorks ?? [] }),
        MainItems: readList({ ...response, data: MainItems ?? [] }),
        TimeRecords: TimeRecords && readList({ ...response, data: TimeRecords }),
      };
    },
    ...options,
  });

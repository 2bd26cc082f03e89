import { useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';

import type { LSDealerPoint, LSMarketingAction } from '@/api/garage/dealerRecords';
import { type CalculatorTOParams, useDealerPointCostsQuery } from '@/features/maintenance/calculator/queries';
import { GarageApi } from '@/services/backend/registry/garage';
import { ExternalDealersApi } from '@/services/backend/registry/users';
import type { QueryOverrides } from '@/services/query/queryOverrides';
import { readList } from '@/services/query/responses';
import { getLSBrandEnv } from '@/services/utils/brands';
import { BrandConfigEnum } from '@/ui/theme/themeConfig';

import { addCosts } from './points/addCosts';
import { type DealerMapPoint, toMapPoint } from './points/DealerMapPoint';

const DEALERS_STAY_FRESH = 15 * 60_000;

export enum DealersMode {
  All = 1,
  /** Dealers that accept bookings from the maintenance calculator. */
  MaintenanceCalculator = 2,
}

type DealerSystemPoints = DealerMapPoint<LSDealerPoint>[];

/** The dealers of one brand in the dealer system. */
export const useDealerPointsQuery = (
  brand: BrandConfigEnum = BrandConfigEnum.Arvel,
  mode: DealersMode = DealersMode.All,
  options?: QueryOverrides<DealerSystemPoints>,
) =>
  useQuery({
    queryKey: ['dealers', brand, mode],
    queryFn: async (): Promise<DealerSystemPoints> =>
      readList(await GarageApi.v1DealerGetListGet(getLSBrandEnv(brand), mode)).map((data) => ({
        point: toMapPoint(data.MapCoord1, data.MapCoord2),
        data,
      })),
    staleTime: DEALERS_STAY_FRESH,
    ...options,
  });

/** The dealers of both brands that have loaded so far. `queries` is for `useQueryState` and `QueryView`. */
export function useDealersPointsMergedQuery(
  mode = DealersMode.All,
  options?: QueryOverrides<DealerSystemPoints>,
) {
  const arvel = useDealerPointsQuery(BrandConfigEnum.Arvel, mode, options);
  const lunaro = useDealerPointsQuery(BrandConfigEnum.Lunaro, mode, options);
  const data = useMemo(() => [...(arvel.data ?? []), ...(lunaro.data ?? [])], [arvel.data, lunaro.data]);
  return { data, isLoading: arvel.isLoading || lunaro.isLoading, queries: [arvel, lunaro] as const };
}

/** The dealers that offer the chosen maintenance, with their prices. */
export function useDealerPointsWithCostQuery(params: CalculatorTOParams) {
  const costs = useDealerPointCostsQuery(params);
  const points = useDealerPointsQuery(params.brand, DealersMode.MaintenanceCalculator);
  const data = useMemo(() => addCosts(points.data, costs.data), [points.data, costs.data]);
  return {
    data,
    dealerCosts: costs.data,
    isLoading: costs.isLoading || points.isLoading,
    queries: [costs, points] as const,
  };
}

/** A promotion of the personal dealer. `{}` if there is none with this id. */
export const useDealerPromoActionQuery = (actionId: number, options?: QueryOverrides<LSMarketingAction>) =>
  useQuery({
    queryKey: ['dealers', 'promo', actionId],
    queryFn: async (): Promise<LSMarketingAction> =>
      readList(await GarageApi.v1DealerGetMarketingActionsGet()).find(
        ({ ActionId }) => ActionId === actionId,
      ) ?? {},
    staleTime: Infinity,
    ...options,
  });

export interface ExternalDealersFilter {
  filterExternalId?: string | number;
  filterId?: string;
  /** The dealer system's code of the brand. */
  brand?: number;
}

/** The backend's list of dealers. Unlike the dealer system's, it has brands and working hours. */
export const useExternalDealerPointsListQuery = (
  filter?: ExternalDealersFilter,
  options?: QueryOverrides<DealerMapPoint[]>,
) =>
  useQuery({
    queryKey: ['dealers', 'external', 'list', filter],
    queryFn: async (): Promise<DealerMapPoint[]> => {
      const { filterExternalId, filterId, brand } = filter ?? {};
      const response = await ExternalDealersApi.externalDealerControllerFindAllExternalDealers(
        filterExternalId,
        filterId,
        brand,
      );
      return readList(response).map((data) => ({ point: toMapPoint(data.lat, data.lng), data }));
    },
    staleTime: DEALERS_STAY_FRESH,
    ...options,
  });

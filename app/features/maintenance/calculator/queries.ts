import { useQuery } from '@tanstack/react-query';

import { GarageApi } from '@/services/backend/registry/garage';
import { readList } from '@/services/query/answers';
import type { QueryOverrides } from '@/services/query/queryOverrides';
import { getLSBrandEnv } from '@/services/utils/brands';
import type { BrandConfigEnum } from '@/ui/theme/themeConfig';

/** The maintenance that is being priced. */
export interface CalculatorTOParams {
  /** Id of the model family. */
  modelId: number;
  versionId: number;
  serviceBookId: number;
  /** The column of the service book. */
  toTypeId: number;
  brand: BrandConfigEnum;
}

/** Roubles by dealer point id. */
export type DealerPointCosts = Record<number, number>;

export const useDealerPointCostsQuery = (
  params: CalculatorTOParams,
  options?: QueryOverrides<DealerPointCosts>,
) =>
  useQuery({
    queryKey: ['calcTO', 'dealer-costs', params],
    queryFn: async (): Promise<DealerPointCosts> => {
      const answer = await GarageApi.v1ServiceMaintenanceCalculatorNewGetMaintenancePriceGet(
        params.modelId,
        params.versionId,
        params.serviceBookId,
        params.toTypeId,
        getLSBrandEnv(params.brand),
      );
      return Object.fromEntries(
        readList(answer).flatMap(({ DealerPointId, Price }) =>
          DealerPointId ? [[DealerPointId, Price ?? 0]] : [],
        ),
      );
    },
    staleTime: 20 * 60_000,
    ...options,
  });

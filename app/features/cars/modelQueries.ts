import { useQuery } from '@tanstack/react-query';

import type { ModelResponse } from '@/api/content/carRecords';
import type { TestdriveCarModel } from '@/api/sales/requestRecords';
import { ModelsApi } from '@/services/backend/registry/content';
import { SalesApi } from '@/services/backend/registry/sales';
import type { QueryOverrides } from '@/services/query/queryOverrides';
import { readList, readPage } from '@/services/query/responses';
import { getLSBrandEnv } from '@/services/utils/brands';
import type { BrandConfigEnum } from '@/ui/theme/themeConfig';

const MAX_MODELS = 100;

/** The models of all brands. There is one cache entry for all callers, who filter it with `select`. */
export const useBackendModelsQuery = <Selected = ModelResponse[]>(
  options?: QueryOverrides<ModelResponse[], Selected>,
) =>
  useQuery({
    queryKey: ['backend', 'models'],
    queryFn: async () => readPage(await ModelsApi.modelControllerFindMany(MAX_MODELS, 0)).data,
    staleTime: 30 * 60_000,
    ...options,
  });

export const getTestDriveCarsQueryKey = (brand?: BrandConfigEnum | null) =>
  ['cars/testdrive-list', brand] as const;

export const useTestDriveCarsQuery = <Selected = TestdriveCarModel[]>(
  brand?: BrandConfigEnum | null,
  options?: QueryOverrides<TestdriveCarModel[], Selected>,
) =>
  useQuery({
    queryKey: getTestDriveCarsQueryKey(brand),
    queryFn: async () =>
      readList(await SalesApi.v1GetInfoGetCarModelListForTestdriveGet(getLSBrandEnv(brand))),
    staleTime: Infinity,
    ...options,
  });

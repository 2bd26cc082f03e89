import { useQuery, useInfiniteQuery, queryOptions } from '@tanstack/react-query';

import type { ExpiringBonusesResponse } from '@/api/bonuses/BonusesApi';
import { BonusesApi } from '@/services/backend/registry/bonuses';
import type { QueryOverrides } from '@/services/query/queryOverrides';
import { readList, readNumber, readPage } from '@/services/query/responses';

/** Also the prefix of the key of expiring points. */
export const getBonusesAmountQueryKey = () => ['bonuses', 'amount'];

export const getBonusesAmountQueryOptions = () =>
  queryOptions<number>({
    queryKey: getBonusesAmountQueryKey(),
    queryFn: async () => readNumber(await BonusesApi.bonusControllerCount()),
  });

export const useBonusesAmountQuery = (options: QueryOverrides<number> = {}) =>
  useQuery({ ...getBonusesAmountQueryOptions(), ...options });

/** The points that expire next, or null. */
export const useExpiringBonusesQuery = (options?: QueryOverrides<ExpiringBonusesResponse | null>) =>
  useQuery({
    queryKey: [...getBonusesAmountQueryKey(), 'expire'],
    queryFn: async () => readList(await BonusesApi.bonusControllerFindActualVersions())[0] ?? null,
    staleTime: 20 * 60_000,
    ...options,
  });

export const useBonusHistoryInfinityQuery = ({ pageTake = 10 } = {}) =>
  useInfiniteQuery({
    queryKey: ['bonuses', 'history'],
    queryFn: async ({ pageParam: skip }) => ({
      ...readPage(await BonusesApi.bonusControllerFindMany(pageTake, skip)),
      nextPageSkip: skip + pageTake,
    }),
    initialPageParam: 0,
    getNextPageParam: ({ nextPageSkip, meta }) =>
      nextPageSkip < (meta?.count ?? 0) ? nextPageSkip : undefined,
  });

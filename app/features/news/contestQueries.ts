import { useInfiniteQuery, useQuery, type UseQueryOptions } from '@tanstack/react-query';
import { startOfDay } from 'date-fns/startOfDay';
import { subDays } from 'date-fns/subDays';

import type { ContestResponse } from '@/api/users/contestRecords';
import { ContestControllerFindManySortDateStartEnum } from '@/api/users/enumerations';
import type { RouteId } from '@/navigation/routeId';
import { ContestsApi } from '@/services/backend/registry/users';
import { readRecord } from '@/services/query/answers';
import { pagesOf } from '@/services/query/pagesOf';

const PAGE_SIZE = 10;
const RECENT_DAYS = 7;
const CONTESTS_STAY_FRESH = 15 * 60_000;

/** Where recent contests begin; moves on at midnight. */
export const getRecentContestsStart = () => startOfDay(subDays(new Date(), RECENT_DAYS));

export const getContestByIdQueryKey = (id: RouteId) => ['contests', 'detail', String(id)] as const;

export function useContestByIdQuery(id: RouteId, options?: Partial<UseQueryOptions<ContestResponse>>) {
  return useQuery<ContestResponse>({
    queryKey: getContestByIdQueryKey(id),
    queryFn: async () => readRecord(await ContestsApi.contestControllerFind(id?.toString())),
    staleTime: CONTESTS_STAY_FRESH,
    ...options,
  });
}

/** By default the recent contests, the latest first. */
export function useContestsInfiniteQuery(
  from: Date = getRecentContestsStart(),
  sort: ContestControllerFindManySortDateStartEnum = ContestControllerFindManySortDateStartEnum.Desc,
  options?: { enabled?: boolean },
) {
  const fromDate = from.toISOString();
  return useInfiniteQuery({
    queryKey: ['contests', 'list', fromDate],
    ...pagesOf((skip) => ContestsApi.contestControllerFindMany(PAGE_SIZE, skip, fromDate, sort)),
    staleTime: CONTESTS_STAY_FRESH,
    ...options,
  });
}

/** The contests in which the user has won a prize, by default the recent ones, the latest first. */
export function useContestsVictoriesInfiniteQuery(
  from: Date = getRecentContestsStart(),
  sort: ContestControllerFindManySortDateStartEnum = ContestControllerFindManySortDateStartEnum.Desc,
  options?: { enabled?: boolean },
) {
  const fromDate = from.toISOString();
  return useInfiniteQuery({
    queryKey: ['contests', 'list-victories', fromDate],
    ...pagesOf((skip) => ContestsApi.contestControllerFindManyVictories(PAGE_SIZE, skip, fromDate, sort)),
    staleTime: CONTESTS_STAY_FRESH,
    ...options,
  });
}

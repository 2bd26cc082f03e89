import { useInfiniteQuery } from '@tanstack/react-query';
import { startOfDay } from 'date-fns/startOfDay';
import { subDays } from 'date-fns/subDays';

import { ContestControllerFindManySortDateStartEnum } from '@/api/users/enumerations';
import { ContestsApi } from '@/services/backend/registry/users';
import { defaultGetNextPageParam } from '@/services/utils/paging';

const PAGE_SIZE = 10;
const RECENT_DAYS = 7;

/** Where recent contests begin; moves on at midnight. */
export const getRecentContestsStart = () => startOfDay(subDays(new Date(), RECENT_DAYS));

/** The contests in which the user has won a prize, by default the recent ones, the latest first. */
export function useContestsVictoriesInfiniteQuery(
  from: Date = getRecentContestsStart(),
  sort: ContestControllerFindManySortDateStartEnum = ContestControllerFindManySortDateStartEnum.Desc,
  options?: { enabled?: boolean },
) {
  const fromDate = from.toISOString();
  return useInfiniteQuery({
    queryKey: ['contests', 'list-victories', fromDate],
    queryFn: async ({ pageParam }) =>
      (await ContestsApi.contestControllerFindManyVictories(PAGE_SIZE, pageParam, fromDate, sort)).data,
    initialPageParam: 0,
    getNextPageParam: defaultGetNextPageParam,
    staleTime: 15 * 60_000,
    ...options,
  });
}

/*
 * Loads contests through React Query: one hook for a single contest, and two paged lists made by
 * the same factory. All keys begin with 'contests', so invalidating that prefix refreshes every
 * one of them. Data counts as fresh for 15 minutes unless the caller's options, which are spread
 * last, say otherwise.
 */
import { useInfiniteQuery, useQuery } from '@tanstack/react-query';
import { startOfDay } from 'date-fns/startOfDay';
import { subDays } from 'date-fns/subDays';

import type { PagedListResponse } from '@/api/client/responses';
import type { ContestResponse } from '@/api/users/contestRecords';
import { ContestControllerFindManySortDateStartEnum as SortEnum } from '@/api/users/enumerations';
import type { RouteId } from '@/navigation/routeId';
import { ContestsApi } from '@/services/backend/registry/users';
import { pagesOf } from '@/services/query/pagesOf';
import type { PagedQueryOverrides, QueryOverrides } from '@/services/query/queryOverrides';
import { readRecord } from '@/services/query/responses';

const PAGE_SIZE = 10;
const RECENT_DAYS = 7;
const CONTESTS_STAY_FRESH = 15 * 60_000;

/** The first day of recent contests. Changes only at midnight, so the query key stays the same during the day. */
const getRecentContestsStart = () => startOfDay(subDays(new Date(), RECENT_DAYS));

/**
 * The id becomes a string, so 5 and '5' share one cache entry.
 */
export const getContestByIdQueryKey = (id: RouteId) => ['contests', 'detail', String(id)] as const;

export function useContestByIdQuery(id: RouteId, options?: QueryOverrides<ContestResponse>) {
  return useQuery<ContestResponse>({
    queryKey: getContestByIdQueryKey(id),
    queryFn: async () => readRecord(await ContestsApi.contestControllerFind(id?.toString())),
    staleTime: CONTESTS_STAY_FRESH,
    ...options,
  });
}

/** Creates a hook for a list of contests. By default it loads recent contests, the latest first. */
function defineContestList<Page extends PagedListResponse<unknown>>(
  name: string,
  request: (take: number, skip: number, fromDate: string, sort: SortEnum) => Promise<{ data: Page }>,
) {
  return function useContestList(
    from = getRecentContestsStart(),
    sort = SortEnum.Desc,
    options?: PagedQueryOverrides<Page>,
  ) {
    // This text is part of the key. A caller that passes a new `Date` with the current time on
    // each render would start a new query each time, so `from` must stay stable.
    const fromDate = from.toISOString();
    return useInfiniteQuery({
      queryKey: ['contests', name, fromDate],
      ...pagesOf((skip) => request(PAGE_SIZE, skip, fromDate, sort)),
      staleTime: CONTESTS_STAY_FRESH,
      ...options,
    });
  };
}

/**
 * The name keeps these pages apart from the victories in the cache. The arrow function calls the
 * request as a method, which preserves `this`.
 */
export const useContestsInfiniteQuery = defineContestList('list', (...args) =>
  ContestsApi.contestControllerFindMany(...args),
);

/** The contests that the user has won. */
export const useContestsVictoriesInfiniteQuery = defineContestList('list-victories', (...args) =>
  ContestsApi.contestControllerFindManyVictories(...args),
);

/*
 * Loads the history of a unit through React Query. Messages and commands are paged backwards
 * through time by `useHistoryWindows`, while trips and the points of the current trip are single
 * requests. All answers pass through `readContent`, which extracts the list, and trips are also
 * grouped into day sections before they are cached.
 */
import { useInfiniteQuery, useQuery } from '@tanstack/react-query';

import type { HistoryAnswer, HistoryTrip, TripPoint } from '@/api/telematics/historyRecords';
import { ZavozTelematicsHistoryApi as HistoryApi } from '@/services/backend/registry/telematics';
import type { QueryOverrides } from '@/services/query/queryOverrides';
import { readList, readRecord } from '@/services/query/responses';

import { convertHistoryDataToSectionList, type HistorySection, TabsZavozHistory } from './historyRecords';

/**
 * 2,592,000,000 ms. Timestamps here are in milliseconds, like `Date.now()`.
 */
const WINDOW_MS = 30 * 86_400_000;
const RECORDS_PER_WINDOW = 1000;
const HISTORY_STAYS_FRESH = 5 * 60_000;

export interface HistoryWindow<Item> {
  content: Item[];
  /** Timestamp of its start, where the next (older) window ends. */
  from: number;
}

/**
 * The tab is part of the key, so messages and commands of one id are cached apart. Anything that
 * reads or invalidates these queries has to build the key here.
 */
export const getZavozHistoryQueryKey = (id: string, tab: TabsZavozHistory, suffix = '') =>
  ['zavoz', id, tab, suffix] as const;

const getTripsQueryKey = (unitId: string) => ['zavoz', unitId, 'trips'] as const;

/**
 * An answer without `content` counts as an empty list, which for a paged query also ends the
 * paging.
 */
function readContent<Item>(response: { data: HistoryAnswer<Item> }): Item[] {
  return readList({ ...response, data: readRecord(response).data?.content ?? [] });
}

/**
 * Both paged endpoints are called with the argument list of the messages endpoint, so
 * `useHistoryWindows` can fill the positions once for both.
 */
type WindowRequest<Item> = (
  ...args: Parameters<typeof HistoryApi.historyControllerGetHistoryMessages>
) => Promise<{ data: HistoryAnswer<Item> }>;

/** Pages are windows of 30 days, the newest first. The first empty window counts as the end of the history. */
function useHistoryWindows<Item>(
  vin: string,
  tab: TabsZavozHistory,
  request: WindowRequest<Item>,
  options?: { enabled?: boolean },
) {
  return useInfiniteQuery({
    queryKey: getZavozHistoryQueryKey(vin, tab),
    // With the first request at time T, page one covers T - 30 days to T and returns `from` = T -
    // 30 days. That value becomes the next `pageParam`, so page two covers T - 60 to T - 30 days
    // and the windows join without a gap.
    queryFn: async ({ pageParam }): Promise<HistoryWindow<Item>> => {
      const to = pageParam === 'now' ? Date.now() : pageParam;
      const from = to - WINDOW_MS;
      const response = await request(
        vin,
        undefined,
        undefined,
        undefined,
        RECORDS_PER_WINDOW,
        undefined,
        from,
        to,
      );
      return { content: readContent(response), from };
    },
    // Not a timestamp: React Query keeps this parameter, and a refetch must start at its own current time.
    initialPageParam: 'now' as number | 'now',
    // Returning undefined makes React Query set `hasNextPage` to false.
    getNextPageParam: ({ content, from }) => (content.length > 0 ? from : undefined),
    staleTime: HISTORY_STAYS_FRESH,
    ...options,
  });
}

export const useZavozHistoryMessagesQuery = (vin: string, options?: { enabled?: boolean }) =>
  useHistoryWindows(
    vin,
    TabsZavozHistory.Messages,
    (...args) => HistoryApi.historyControllerGetHistoryMessages(...args),
    options,
  );

export const useZavozHistoryCommandsQuery = (vin: string, options?: { enabled?: boolean }) =>
  useHistoryWindows(
    vin,
    TabsZavozHistory.Commands,
    (...args) => HistoryApi.historyControllerGetHistoryCommands(...args),
    options,
  );

/** Finished trips, grouped by day. */
export const useZavozHistoryTripsQuery = (
  unitId: string,
  options?: QueryOverrides<HistorySection<HistoryTrip>[]>,
) =>
  useQuery<HistorySection<HistoryTrip>[]>({
    queryKey: getTripsQueryKey(unitId),
    // Grouping joins only neighbouring records, so the order of the answer decides the sections: a
    // day interrupted by another one appears twice.
    queryFn: async () =>
      convertHistoryDataToSectionList(readContent(await HistoryApi.historyControllerGetHistoryTrips(unitId))),
    ...options,
  });

/** Points of the current trip, the oldest first. */
export const useZavozHistoryTripCurrentQuery = (unitId: string, options?: QueryOverrides<TripPoint[]>) =>
  useQuery<TripPoint[]>({
    queryKey: [...getTripsQueryKey(unitId), 'current'],
    // The key extends the trips key. React Query matches keys by prefix, so invalidating the trips
    // of a unit also covers its current trip unless an exact match is requested.
    queryFn: async () => readContent(await HistoryApi.historyControllerGetHistoryTripCurrent(unitId)),
    ...options,
  });

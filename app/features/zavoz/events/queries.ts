/*
 * Fetches the telematics events of a unit through TanStack Query and builds the cache keys for
 * them. Each key here starts with the unit's key plus 'events', and a refetch by a shorter key
 * also reaches the longer keys that begin with it. The hooks and the code that patches the cache
 * share these builders, so both sides stay on the same entry.
 */
import { useInfiniteQuery, useQuery } from '@tanstack/react-query';

import type { UnseenEvents } from '@/api/telematics/historyRecords';
import { TelematicsEventApi } from '@/services/backend/registry/telematics';
import { pagesOf } from '@/services/query/pagesOf';
import type { QueryOverrides } from '@/services/query/queryOverrides';
import { readRecord } from '@/services/query/responses';

import { getUnitQueryKey } from '../queries';

const EVENTS_PER_PAGE = 10;
/**
 * Five minutes: a screen mounted again within this time shows the cached events without a request,
 * unless they were invalidated meanwhile.
 */
const EVENTS_STAY_FRESH = 5 * 60_000;

const getEventsKey = (unitId: string) => [...getUnitQueryKey(unitId), 'events'];

export const getTelematicsEventsQueryKey = (unitId: string, isAck?: boolean) => [
  ...getEventsKey(unitId),
  isAck,
];

/**
 * Leaves out `isAck`, so as a prefix it matches the lists for true, false and undefined alike.
 */
const getPagedEventsKey = (unitId: string) => [...getEventsKey(unitId), 'infinite'];

export const getTelematicsEventsInfiniteQueryKey = (unitId: string, isAck?: boolean) => [
  ...getPagedEventsKey(unitId),
  isAck,
];

export const getZavozTelematicsHasActiveEventQueryKey = (unitId: string) => [
  ...getEventsKey(unitId),
  'hasActive',
];

/** Queries to refetch after a new event or an acknowledgement. Covers the pages with and without the `isAck` filter. */
export const getChangedEventsKeys = (unitId: string) => [
  getZavozTelematicsHasActiveEventQueryKey(unitId),
  getPagedEventsKey(unitId),
];

/**
 * `options` is spread last, so a caller's own `staleTime` replaces the default.
 */
export const useZavozTelematicsHasActiveEventQuery = (
  unitId: string,
  options?: QueryOverrides<UnseenEvents>,
) =>
  useQuery({
    queryKey: getZavozTelematicsHasActiveEventQueryKey(unitId),
    queryFn: async () => readRecord(await TelematicsEventApi.eventControllerHasNotAckEvents(unitId)),
    staleTime: EVENTS_STAY_FRESH,
    ...options,
  });

/** The newest events first. `isAck` filters by seen (true) or unseen (false). */
export const useTelematicsBlockEventsInfiniteQuery = (
  unitId: string,
  isAck?: boolean,
  options?: { enabled?: boolean },
) =>
  useInfiniteQuery({
    queryKey: getTelematicsEventsInfiniteQueryKey(unitId, isAck),
    ...pagesOf((skip) => TelematicsEventApi.eventControllerFindMany(EVENTS_PER_PAGE, skip, unitId, isAck)),
    staleTime: EVENTS_STAY_FRESH,
    ...options,
  });

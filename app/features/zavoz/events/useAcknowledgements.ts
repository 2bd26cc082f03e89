/*
 * Sends acknowledgements and keeps the cached events in step with them. A single event is marked
 * in the cache while its request is still running; for all events at once, the cache waits for the
 * server's answer. Both paths end in a refetch of the same keys, which also brings the filtered
 * lists up to date.
 */
import { type InfiniteData, useQueryClient } from '@tanstack/react-query';

import type { PagedListResponse } from '@/api/client/responses';
import type { TelematicsEvent, UnseenEvents } from '@/api/telematics/historyRecords';
import { TelematicsEventApi } from '@/services/backend/registry/telematics';
import { aLogger } from '@/services/logger/aLogger';
import { refreshQueries } from '@/services/query/refreshQueries';

import {
  getChangedEventsKeys,
  getTelematicsEventsInfiniteQueryKey,
  getZavozTelematicsHasActiveEventQueryKey,
} from './queries';

type EventPages = InfiniteData<PagedListResponse<TelematicsEvent>>;

/**
 * Copies the pages and the matching event instead of changing them, since cached query data must
 * not be mutated.
 */
const markSeen = (list: EventPages, id: string): EventPages => ({
  ...list,
  pages: list.pages.map((page) => ({
    ...page,
    data: page.data.map((event) => (event.id === id ? { ...event, isAck: true } : event)),
  })),
});

/** Marks events as seen on the server. Shows no error: after a failure, the next refetch brings the dots back. */
export function useAcknowledgements(unitId: string) {
  const client = useQueryClient();
  const refetchEvents = () => refreshQueries(client, getChangedEventsKeys(unitId));
  // Turns a rejection into `false`. The handler is attached at once, so a request that fails
  // during other work causes no unhandled rejection.
  const hasSucceeded = (request: Promise<unknown>) =>
    request.then(
      () => true,
      (failure) => {
        aLogger.debugError(failure);
        return false;
      },
    );

  const acknowledge = async (id: string) => {
    // Not awaited yet: the cache is patched first, so the user doesn't wait for the server.
    const success = hasSucceeded(TelematicsEventApi.eventControllerSetAck(id));
    const queryKey = getTelematicsEventsInfiniteQueryKey(unitId);
    // Stops a running fetch of the unfiltered list, whose older answer could overwrite the mark
    // set next.
    await client.cancelQueries({ queryKey });
    client.setQueryData<EventPages>(queryKey, (list) => list && markSeen(list, id));
    if (await success) await refetchEvents();
  };

  const acknowledgeAll = async () => {
    if (await hasSucceeded(TelematicsEventApi.eventControllerSetAckAll(unitId))) {
      // Clears both flags before the refetch returns. If nothing is cached, `flags` is undefined
      // and nothing is written.
      client.setQueryData<UnseenEvents>(
        getZavozTelematicsHasActiveEventQueryKey(unitId),
        (flags) => flags && { ...flags, hasNotAck: false, hasAlarmNotAck: false },
      );
    }
    // Runs after a failure too, unlike in `acknowledge`.
    await refetchEvents();
  };

  return { acknowledge, acknowledgeAll };
}

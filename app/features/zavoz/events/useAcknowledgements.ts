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

const markSeen = (list: EventPages, id: string): EventPages => ({
  ...list,
  pages: list.pages.map((page) => ({
    ...page,
    data: page.data.map((event) => (event.id === id ? { ...event, isAck: true } : event)),
  })),
});

/** Tells the service that events have been seen. A failure is nobody's news: the next reading brings the dots back. */
export function useAcknowledgements(unitId: string) {
  const client = useQueryClient();
  const readAgain = () => refreshQueries(client, getChangedEventsKeys(unitId));
  const hasWorked = (request: Promise<unknown>) =>
    request.then(
      () => true,
      (failure) => {
        aLogger.debugError(failure);
        return false;
      },
    );

  const acknowledge = async (id: string) => {
    const answer = hasWorked(TelematicsEventApi.eventControllerSetAck(id));
    const queryKey = getTelematicsEventsInfiniteQueryKey(unitId);
    await client.cancelQueries({ queryKey });
    client.setQueryData<EventPages>(queryKey, (list) => list && markSeen(list, id));
    if (await answer) await readAgain();
  };

  const acknowledgeAll = async () => {
    if (await hasWorked(TelematicsEventApi.eventControllerSetAckAll(unitId))) {
      client.setQueryData<UnseenEvents>(
        getZavozTelematicsHasActiveEventQueryKey(unitId),
        (flags) => flags && { ...flags, hasNotAck: false, hasAlarmNotAck: false },
      );
    }
    await readAgain();
  };

  return { acknowledge, acknowledgeAll };
}

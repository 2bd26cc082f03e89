import { useMutation, useQueryClient, type UseQueryResult } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef } from 'react';

import type { LSAppeal } from '@/api/garage/appealRecords';
import type { AppealHistoryResponse } from '@/api/users/appealRecords';
import { AppealsApi } from '@/services/backend/registry/users';
import { refreshQueries } from '@/services/query/refreshQueries';

import { getDuePrompt } from './conversation';
import { getAppealChatQueryKey } from './queries';

/** What is left from the last visit may lack the prompt that was added then. */
const readFresh = <Data>(query: UseQueryResult<Data>) =>
  query.isSuccess && query.isFetchedAfterMount && query.fetchStatus === 'idle' ? query.data : undefined;

/** Asks the user how it went, once, when the dealer has completed the appeal. */
export function useRatingPrompt(
  id: number,
  appealQuery: UseQueryResult<LSAppeal>,
  historyQuery: UseQueryResult<AppealHistoryResponse[]>,
): void {
  const client = useQueryClient();
  const mutationKey = getAppealChatQueryKey(id);
  const { mutate } = useMutation({
    mutationKey,
    mutationFn: (messageId: number) =>
      AppealsApi.appealControllerAddAppealHistoryPoint(String(id), { messageId }),
    onSuccess: () => refreshQueries(client, [mutationKey]),
  });

  const appeal = readFresh(appealQuery);
  const points = readFresh(historyQuery);
  const due = appeal && points && getDuePrompt(appeal, points);

  const lastAdded = useRef<number>(undefined);
  const add = useEffectEvent(() => {
    // The request of a chat that has just been closed may still be on its way.
    if (!due || due === lastAdded.current || client.isMutating({ mutationKey })) return;
    lastAdded.current = due;
    mutate(due, { onError: () => (lastAdded.current = undefined) });
  });
  useEffect(() => add(), [due]);
}

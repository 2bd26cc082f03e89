import { useMutation, useQueryClient, type UseQueryResult } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef } from 'react';

import type { LSAppeal } from '@/api/garage/appealRecords';
import type { AppealHistoryResponse } from '@/api/users/appealRecords';
import { AppealsApi } from '@/services/backend/registry/users';
import { refreshQueries } from '@/services/query/refreshQueries';

import { getDuePrompt } from './conversation';
import { getAppealChatQueryKey } from './queries';

/** Ignores cached data: it may lack a request for a rating that was added on the last visit. */
const getFetchedData = <Data>(query: UseQueryResult<Data>) =>
  query.isSuccess && query.isFetchedAfterMount && query.fetchStatus === 'idle' ? query.data : undefined;

/** Adds a request for a rating to the chat when the dealer has completed the appeal. */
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

  const appeal = getFetchedData(appealQuery);
  const points = getFetchedData(historyQuery);
  const due = appeal && points && getDuePrompt(appeal, points);

  const lastAdded = useRef<number>(undefined);
  const add = useEffectEvent(() => {
    // `isMutating`: a request from a chat screen that was just closed may still be running.
    if (!due || due === lastAdded.current || client.isMutating({ mutationKey })) return;
    lastAdded.current = due;
    mutate(due, { onError: () => (lastAdded.current = undefined) });
  });
  useEffect(() => add(), [due]);
}

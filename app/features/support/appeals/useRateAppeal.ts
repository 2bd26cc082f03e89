import { onlineManager, useQueryClient } from '@tanstack/react-query';

import type { LSAppeal } from '@/api/garage/appealRecords';
import type { AppealHistoryResponse } from '@/api/users/appealRecords';
import { AppealHistoryResponseAnswerEnum } from '@/api/users/enumerations';
import { AnalyticsSupportEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { GarageApi } from '@/services/backend/registry/garage';
import { AppealsApi } from '@/services/backend/registry/users';
import { isRefusal } from '@/services/errors/isRefusal';
import { Refusal } from '@/services/errors/Refusal';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { readRecord } from '@/services/query/responses';
import { useSend } from '@/ui/kit/requests/useSend';

import { AppealsStatus, isPermanentlyClosed } from './AppealsStatus';
import { getAppealChatQueryKey, getAppealsListQueryKey } from './queries';

const SATISFIED_RATING = 5;

async function sendToDealer(id: number, isSatisfied: boolean, comment: string): Promise<void> {
  const body = JSON.stringify(comment || localizedStrings.appeals.noComments);
  const { AppealsResolve, AppealsReopen } = AnalyticsSupportEnum;
  void trackAnalyticsEvent(isSatisfied ? AppealsResolve : AppealsReopen);
  const { data } = await (isSatisfied
    ? GarageApi.v1ConfirmFeedbackPost(id, SATISFIED_RATING, body)
    : GarageApi.v1ReopenFeedbackPost(id, body));
  if (data?.ErrorInfo) throw new Refusal(data.ErrorInfo);
}

/** The dealer rejects a duplicate after a lost response. `IsReopened` then shows that the first request has arrived. */
async function reopen(id: number, comment: string): Promise<void> {
  try {
    await sendToDealer(id, false, comment);
  } catch (failure) {
    const appeal = await GarageApi.v1MasterMessageGet(id).then(readRecord, () => undefined);
    if (!appeal?.IsReopened || isPermanentlyClosed(appeal)) throw failure;
  }
}

/** Ids of appeals whose confirmation got no response. If it has arrived, the dealer rejects the duplicate. */
const unconfirmed = new Set<number>();

async function confirm(id: number, comment: string): Promise<void> {
  const wasOnline = onlineManager.isOnline();
  try {
    await sendToDealer(id, true, comment);
  } catch (failure) {
    if (failure instanceof Refusal && unconfirmed.has(id)) return;
    if (wasOnline && !isRefusal(failure)) unconfirmed.add(id);
    throw failure;
  }
}

/**
 * Answers that the dealer has, but our backend does not have yet. Kept outside the component, because the form is
 * shown again when the chat is reopened, and the dealer would reject a duplicate.
 */
const sentAnswers = new Map<string, boolean>();

/** Confirms or reopens the appeal in the dealer system, then saves the answer in our backend. */
export function useRateAppeal({ id: pointId, appealId, messageId }: AppealHistoryResponse) {
  const client = useQueryClient();
  const id = Number(appealId);

  const rate = async (answer: AppealHistoryResponseAnswerEnum, comment: string) => {
    const isSatisfied = answer === AppealHistoryResponseAnswerEnum.ContactedOk;
    if (sentAnswers.get(pointId) !== isSatisfied) await (isSatisfied ? confirm : reopen)(id, comment);
    sentAnswers.set(pointId, isSatisfied);

    const rating = isSatisfied ? SATISFIED_RATING : undefined;
    await AppealsApi.appealControllerUpdAppealHistoryPoint(String(id), {
      messageId,
      rating,
      answer,
      comment,
    });
    sentAnswers.delete(pointId);

    // Cancel running fetches: they may have started before the answer and would show the form again.
    await client.cancelQueries({
      queryKey: getAppealsListQueryKey(id),
      predicate: ({ state }) => !!state.data,
    });
    const StatusId = isSatisfied ? AppealsStatus.COMPLETED : AppealsStatus.IN_WORK;
    client.setQueryData<LSAppeal>(
      getAppealsListQueryKey(id),
      (appeal) => appeal && { ...appeal, StatusId, IsReopened: true },
    );
    const updatedAt = new Date().toISOString();
    client.setQueryData<AppealHistoryResponse[]>(getAppealChatQueryKey(id), (points) =>
      points?.map((point) => (point.id === pointId ? { ...point, answer, rating, updatedAt } : point)),
    );
  };

  return useSend(rate, { refreshes: [getAppealsListQueryKey()] });
}

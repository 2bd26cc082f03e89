import { useQueryClient } from '@tanstack/react-query';

import type { CreateRoadAssistanceCardDto } from '@/api/users/userCarRecords';
import { navigateTo } from '@/navigation/navigationRef';
import { useRouteParams } from '@/navigation/useAppNavigation';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { AnalyticsGarageEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { UserCarsApi } from '@/services/backend/registry/users';
import { extractErrorMessage } from '@/services/errors/extractErrorMessage';
import { getFailureText } from '@/services/errors/getFailureText';
import { useLocale } from '@/services/locale/useLocale';
import { aLogger } from '@/services/logger/aLogger';
import { makeOnce } from '@/services/query/makeOnce';
import { toDialString } from '@/services/utils/phones';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';
import { useSend } from '@/ui/kit/requests/useSend';

import {
  fetchRoadAssistanceCard,
  fetchRoadAssistanceCardTask,
  getRoadAssistanceCardQueryKey,
  getRoadAssistanceCardTaskQueryKey,
} from '../queries';

/** Orders a card or its renewal, and shows the result. */
export function useIssueCard(backendCarId: string) {
  const { isRenew, ...params } = useRouteParams('RoadAssistanceForm');
  const { alerts, myGarage, common, errorBoundary, lock } = useLocale().translations;
  const client = useQueryClient();
  const { showActionModal } = useActionCallback();
  const { close } = useSafeNavigation();

  const cardKey = getRoadAssistanceCardQueryKey(backendCarId);

  const findIssued = async () =>
    (await (isRenew ? fetchRoadAssistanceCardTask : fetchRoadAssistanceCard)(backendCarId)) ?? undefined;

  const issue = async (values: CreateRoadAssistanceCardDto) => {
    void trackAnalyticsEvent(AnalyticsGarageEnum.ActivateVidod, { VIN: values.VIN });
    // Duplicate: if the car already has a card, the service treats this request as a renewal. After a failed request
    // the cached card may be out of date, so read it again.
    const cached = client.getQueryState(cardKey);
    if (!isRenew && (cached?.data || (cached?.isInvalidated && (await findIssued())))) return;
    const card = { ...values, phone: toDialString(values.phone) };
    await makeOnce<unknown>(
      () => UserCarsApi.userCarControllerGenerateRoadAssistanceCard(backendCarId, card),
      findIssued,
    );
  };

  return useSend(issue, {
    once: {
      getKey: () => `card ${backendCarId}`,
      getWay: () => ({
        title: alerts.sentRequests.card,
        hyperText: myGarage.roadsideAssistance,
        onHyperTextPress: () => navigateTo('RoadAssistance', params),
      }),
    },
    refreshes: [cardKey, getRoadAssistanceCardTaskQueryKey(backendCarId)],
    onSuccess: () => {
      const title = isRenew ? myGarage.cardRenewed : myGarage.cardActivated;
      void showActionModal({ variant: 'success', title, buttonText: common.close });
      close();
    },
    onFailure: (cause) => {
      aLogger.error(new Error('Create PAT card error', { cause }));
      const reason = getFailureText(cause, extractErrorMessage(cause));
      void showActionModal({
        variant: 'error',
        title: `${errorBoundary.title}\n${reason}`,
        buttonText: lock.buttons.repeat,
      });
    },
  });
}

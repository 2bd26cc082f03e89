import type { CreateRoadAssistanceCardDto } from '@/api/users/userCarRecords';
import { useWayBack } from '@/navigation/useWayBack';
import { AnalyticsGarageEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { UserCarsApi } from '@/services/backend/registry/users';
import { extractErrorMessage } from '@/services/errors/extractErrorMessage';
import { getFailureText } from '@/services/errors/getFailureText';
import { useLocale } from '@/services/locale/useLocale';
import { aLogger } from '@/services/logger/aLogger';
import { toDialString } from '@/services/utils/phones';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';
import { useSend } from '@/ui/kit/requests/useSend';

import { getRoadAssistanceCardQueryKey, getRoadAssistanceCardTaskQueryKey } from '../queries';

/** Orders the first card of a car or its renewal, and tells how that has ended. */
export function useIssueCard(backendCarId: string, isRenew: boolean) {
  const { myGarage, common, errorBoundary, lock } = useLocale().translations;
  const { showActionModal } = useActionCallback();
  const { close } = useWayBack();

  const issue = (values: CreateRoadAssistanceCardDto) => {
    void trackAnalyticsEvent(AnalyticsGarageEnum.ActivateVidod, { VIN: values.VIN });
    const phone = toDialString(values.phone);
    return UserCarsApi.userCarControllerGenerateRoadAssistanceCard(backendCarId, { ...values, phone });
  };

  return useSend(issue, {
    refreshes: [getRoadAssistanceCardQueryKey(backendCarId), getRoadAssistanceCardTaskQueryKey(backendCarId)],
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

import { formatISO } from 'date-fns/formatISO';

import { useChangeDealerMutation } from '@/features/cars/dealerSystem/personalDealerQueries';
import { useLSClientInfoQuery } from '@/features/cars/dealerSystem/queries';
import { getServiceRecordsQueryKey } from '@/features/cars/dealerSystem/serviceVisitQueries';
import { getDealerPointId } from '@/features/dealers/points/externalDealers';
import { useWayBack } from '@/navigation/useWayBack';
import { AnalyticsFormEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { useAuth } from '@/services/auth/useAuth';
import { NotificationsApi } from '@/services/backend/registry/notifications';
import { isUnanswered } from '@/services/errors/isUnanswered';
import { getRequestErrorText } from '@/services/errors/requestErrorText';
import { useLocale } from '@/services/locale/useLocale';
import { aLogger } from '@/services/logger/aLogger';
import { executeMindboxOperation } from '@/services/marketing/mindbox';
import { MindboxOperationsEnum } from '@/services/marketing/MindboxOperationsEnum';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';
import { useSend } from '@/ui/kit/requests/useSend';

import { CONTACT_TYPE_ID, type VisitRequest, bookVisit, getBookingMarketingBody } from './bookVisit';

/** Sends the booking form, and tells the user what has become of it. */
export function useBookVisit(notificationTitle?: string) {
  const { alerts, common } = useLocale().translations;
  const { userData } = useAuth();
  const { showActionModal } = useActionCallback();
  const { close } = useWayBack();
  const clientInfo = useLSClientInfoQuery();
  const changeDealer = useChangeDealerMutation();

  // Its promise keeps the button busy until the dialog is closed.
  const showFailure = (text: string) =>
    showActionModal({ variant: 'error', title: alerts.requestFailed, text, buttonText: common.close });

  const book = async (request: VisitRequest) => {
    if (notificationTitle)
      NotificationsApi.notificationControllerSetReached(notificationTitle).catch(() => undefined);

    const dealerPointId = getDealerPointId(request.location ?? undefined);
    // A record whose refresh has failed may name the dealer from before the last change.
    const personalId = clientInfo.isError ? undefined : clientInfo.data?.PersonalDealerPointId;
    if (dealerPointId && dealerPointId !== personalId) {
      await changeDealer.mutateAsync(dealerPointId).catch((failure: unknown) => {
        // Nobody knows at which dealer the visit would land, should the network be back for the next request.
        if (isUnanswered(failure)) throw failure;
        aLogger.debugError(failure);
      });
    }
    return bookVisit(request);
  };

  return useSend(book, {
    refreshes: [getServiceRecordsQueryKey()],
    onFailure: (failure) => showFailure(getRequestErrorText(failure)),
    onSuccess: async (reply, request) => {
      void trackAnalyticsEvent(AnalyticsFormEnum.ScheduleService, {
        carId: request.car.carId,
        mileage: request.mileage,
        date: formatISO(request.date),
        serviceCategory: request.category.CategoryId,
        contactTypeId: CONTACT_TYPE_ID,
        comment: request.comment,
      });
      if (reply?.ErrorInfo) return showFailure(reply.ErrorInfo);

      void executeMindboxOperation(
        MindboxOperationsEnum.ScheduleService,
        getBookingMarketingBody(request, userData, new Date()),
      );
      await showActionModal({
        title: alerts.requestSent,
        text: alerts.serviceRequest.successText,
        buttonText: common.close,
      });
      return close();
    },
  });
}

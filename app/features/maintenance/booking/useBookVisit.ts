import { formatISO } from 'date-fns/formatISO';

import { getServiceRecordsQueryKey } from '@/features/cars/dealerSystem/serviceVisitQueries';
import { useWayBack } from '@/navigation/useWayBack';
import { AnalyticsFormEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { useAuth } from '@/services/auth/useAuth';
import { NotificationsApi } from '@/services/backend/registry/notifications';
import { getFailureText, getSendingFailureTitle } from '@/services/errors/getFailureText';
import { useLocale } from '@/services/locale/useLocale';
import { executeMindboxOperation } from '@/services/marketing/mindbox';
import { MindboxOperationsEnum } from '@/services/marketing/MindboxOperationsEnum';
import type { ActionModalOptions } from '@/ui/kit/actionModal/actionModalTypes';
import { offerCall } from '@/ui/kit/actionModal/offerCall';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';
import { useSend } from '@/ui/kit/requests/useSend';

import { CONTACT_TYPE_ID, getBookingMarketingBody, type VisitRequest } from './bookVisit';
import { useVisitBooking } from './useVisitBooking';
import { getVisitMoment } from '../visits/getVisitMoment';

/** Sends the booking form, and tells the user what has become of it. */
export function useBookVisit(showDate: (date: Date) => void, notificationTitle?: string) {
  const { about, alerts, common, formatString } = useLocale().translations;
  const { userData } = useAuth();
  const { showActionModal } = useActionCallback();
  const { close } = useWayBack();
  const bookAtDealer = useVisitBooking(showDate);

  // Its promise keeps the button busy until the dialog is closed.
  const showFailure = (options: ActionModalOptions) =>
    showActionModal({
      variant: 'error',
      title: alerts.requestFailed,
      buttonText: common.close,
      ...options,
    });

  const book = (request: VisitRequest) => {
    if (notificationTitle)
      NotificationsApi.notificationControllerSetReached(notificationTitle).catch(() => undefined);
    return bookAtDealer(request);
  };

  return useSend(book, {
    refreshes: [getServiceRecordsQueryKey()],
    onFailure: (failure, { location }) =>
      showFailure({
        title: getSendingFailureTitle(failure),
        text: getFailureText(failure, about.errorRequest),
        ...offerCall(location?.phone),
      }),
    onSuccess: async ({ reply, visit, earlier }) => {
      void trackAnalyticsEvent(AnalyticsFormEnum.ScheduleService, {
        carId: visit.car.carId,
        mileage: visit.mileage,
        date: formatISO(visit.date),
        serviceCategory: visit.category.CategoryId,
        contactTypeId: CONTACT_TYPE_ID,
        comment: visit.comment,
      });
      if (reply?.ErrorInfo) return showFailure({ text: reply.ErrorInfo });

      void executeMindboxOperation(
        MindboxOperationsEnum.ScheduleService,
        getBookingMarketingBody(visit, userData, new Date()),
      );
      await showActionModal({
        title: alerts.requestSent,
        text: earlier
          ? formatString(alerts.serviceRequest.earlierText, getVisitMoment(earlier))
          : alerts.serviceRequest.successText,
        buttonText: common.close,
      });
      return close();
    },
  });
}

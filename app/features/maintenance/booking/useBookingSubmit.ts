import { formatISO } from 'date-fns/formatISO';

import { getServiceRecordsQueryKey } from '@/features/cars/dealerSystem/serviceVisitQueries';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { AnalyticsFormEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { useAuth } from '@/services/auth/useAuth';
import { NotificationsApi } from '@/services/backend/registry/notifications';
import { getFailureText } from '@/services/errors/getFailureText';
import { useLocale } from '@/services/locale/useLocale';
import { executeMindboxOperation } from '@/services/marketing/mindbox';
import { MindboxOperationsEnum } from '@/services/marketing/MindboxOperationsEnum';
import { queueDialog } from '@/ui/kit/actionModal/queueDialog';
import { useSend } from '@/ui/kit/requests/useSend';

import { CONTACT_TYPE_ID, getBookingMarketingBody, type VisitRequest } from './postVisit';
import { useBookAtDealer } from './useBookAtDealer';
import { visitOnce } from './visitOnce';

export function useBookingSubmit(notificationTitle?: string) {
  const { about, alerts, common } = useLocale().translations;
  const { userData } = useAuth();
  const { close } = useSafeNavigation();
  const bookAtDealer = useBookAtDealer();

  // `useSend` waits for this promise, so the button stays disabled until the dialog is closed.
  const showFailure = (text: string) =>
    queueDialog({ variant: 'error', title: alerts.requestFailed, text, buttonText: common.close });

  const submit = (visit: VisitRequest) => {
    if (notificationTitle)
      NotificationsApi.notificationControllerSetReached(notificationTitle).catch(() => undefined);
    return bookAtDealer(visit);
  };

  return useSend(submit, {
    once: visitOnce,
    refreshes: [getServiceRecordsQueryKey()],
    onFailure: (failure) => showFailure(getFailureText(failure, about.errorRequest)),
    onSuccess: async (reply, visit) => {
      void trackAnalyticsEvent(AnalyticsFormEnum.ScheduleService, {
        carId: visit.car.carId,
        mileage: visit.mileage,
        date: formatISO(visit.date),
        serviceCategory: visit.category.CategoryId,
        contactTypeId: CONTACT_TYPE_ID,
        comment: visit.comment,
      });
      if (reply?.ErrorInfo) return showFailure(reply.ErrorInfo);

      void executeMindboxOperation(
        MindboxOperationsEnum.ScheduleService,
        getBookingMarketingBody(visit, userData, new Date()),
      );
      await queueDialog({
        title: alerts.requestSent,
        text: alerts.serviceRequest.successText,
        buttonText: common.close,
      });
      return close();
    },
  });
}

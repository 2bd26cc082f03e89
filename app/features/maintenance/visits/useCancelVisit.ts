import type { LSServiceRecord } from '@/api/garage/serviceRecords';
import {
  getServiceRecordsQueryKey,
  useDeleteServiceRecordsMutation,
} from '@/features/cars/dealerSystem/serviceVisitQueries';
import { getCarMarketingBody } from '@/features/cars/getCarMarketingBody';
import { useCarByIdQuery } from '@/features/cars/lsCarQueries';
import { useCarsController } from '@/features/cars/useCarsController';
import { useWayBack } from '@/navigation/useWayBack';
import { AnalyticsFormEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { useAuth } from '@/services/auth/useAuth';
import { isUnanswered } from '@/services/errors/isUnanswered';
import { useLocale } from '@/services/locale/useLocale';
import { executeMindboxOperation } from '@/services/marketing/mindbox';
import { formatMindboxYear } from '@/services/marketing/mindboxFormats';
import { MindboxOperationsEnum } from '@/services/marketing/MindboxOperationsEnum';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';
import { useSend } from '@/ui/kit/requests/useSend';

const getMarketingFields = (record: LSServiceRecord, modelName?: string | null) => ({
  agreedDate: record.AgreedDate,
  applicationDateAndTime: record.CreateDate,
  carProductionYear: record.YearProd,
  comment: record.Notes,
  dateAndTime: [record.WishDate, record.WishTime].filter(Boolean).join(' '),
  dateOfTheApplication: record.CreateDate,
  dealer: record.DealerDescr,
  iDOfApplication: record.EventId,
  iDOfCar: record.CarId,
  licensePlateNumber: record.LicencePlate,
  mileage: record.Miliage,
  modelName,
  nameOfRepairCategory: record.CategoryDescr,
  productionYear: formatMindboxYear(record.YearProd),
  reasonOfTheApplication: record.CategoryDescr,
  typeOfRepair: record.CategoryDescr,
  vIN: record.VinNumber,
});

/** Cancels a booked visit. The record that is handed in is only reported: the request itself names none. */
export function useCancelVisit(carId: number) {
  const { common, connection, myGarage } = useLocale().translations;
  const { unsuccessCancel } = myGarage.cancelScheduledService;
  const { userData } = useAuth();
  const { showActionModal } = useActionCallback();
  const { close } = useWayBack();
  const car = useCarsController({ id: carId }).currentClientCar;
  const modelName = useCarByIdQuery(carId).data?.modelName;
  const deletion = useDeleteServiceRecordsMutation();

  // Its promise keeps the button busy until the dialog is closed.
  const showFailure = (title: string, text?: string) =>
    showActionModal({ variant: 'error', title, text, buttonText: common.close });

  const cancel = (record: LSServiceRecord) => {
    const { LicencePlate: _, VinNumber: __, ...impersonal } = record;
    void trackAnalyticsEvent(AnalyticsFormEnum.CancelService, impersonal);
    void executeMindboxOperation(
      MindboxOperationsEnum.CancelServiceRequest,
      getCarMarketingBody(car, userData, getMarketingFields(record, modelName)),
    );
    return deletion.mutateAsync();
  };

  return useSend(cancel, {
    refreshes: [getServiceRecordsQueryKey()],
    onFailure: (failure) =>
      showFailure(unsuccessCancel, isUnanswered(failure) ? connection.notConnection : undefined),
    onSuccess: async (reply) => {
      if (!reply?.UserInfo) return showFailure(reply?.ErrorInfo || unsuccessCancel);
      await showActionModal({ title: reply.UserInfo, buttonText: common.close });
      return close();
    },
  });
}

import { useQueryClient } from '@tanstack/react-query';

import type { LSServiceRecord } from '@/api/garage/serviceRecords';
import {
  fetchServiceRecords,
  getServiceRecordsQueryKey,
  useDeleteServiceRecordsMutation,
} from '@/features/cars/dealerSystem/serviceVisitQueries';
import { getCarMarketingBody } from '@/features/cars/getCarMarketingBody';
import { getCarName } from '@/features/cars/getCarName';
import { useCarByIdQuery } from '@/features/cars/lsCarQueries';
import { useCarsController } from '@/features/cars/useCarsController';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { AnalyticsFormEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { useAuth } from '@/services/auth/useAuth';
import { getFailureText } from '@/services/errors/getFailureText';
import { isRefusal } from '@/services/errors/isRefusal';
import { useLocale } from '@/services/locale/useLocale';
import { executeMindboxOperation } from '@/services/marketing/mindbox';
import { formatMindboxYear } from '@/services/marketing/mindboxFormats';
import { MindboxOperationsEnum } from '@/services/marketing/MindboxOperationsEnum';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';
import { useSend } from '@/ui/kit/requests/useSend';

import { getVisitMoment } from './getVisitMoment';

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

/** Companies with many cars may have more visits than fit into a dialog. */
const MAX_NAMED = 5;

interface Outcome {
  isCancelled: boolean;
  title: string;
  text?: string;
}

/**
 * The request contains no visit id: if there are several visits, the dealer system chooses one, maybe of another car.
 * So the user must confirm first, and is told afterwards which visit was canceled.
 */
export function useCancelVisit(carId: number) {
  const { carService, common, formatString, myGarage } = useLocale().translations;
  const texts = myGarage.cancelScheduledService;
  const client = useQueryClient();
  const { userData } = useAuth();
  const { showActionModal } = useActionCallback();
  const { close } = useSafeNavigation();
  const { currentClientCar, general } = useCarsController({ id: carId });
  const modelName = useCarByIdQuery(carId).data?.modelName;
  const deletion = useDeleteServiceRecordsMutation();

  const describe = (record: LSServiceRecord) => {
    const car = general.cars.find((own) => own.carId === record.CarId);
    const name = getCarName(car) || record.VinNumber;
    return [name, record.LicencePlate, getVisitMoment(record)].filter(Boolean).join(', ');
  };

  const confirm = async (visits: readonly LSServiceRecord[]) => {
    const named = visits.slice(0, MAX_NAMED).map(describe);
    if (visits.length > MAX_NAMED) named.push('…');
    const { ok } = await showActionModal({
      variant: 'error',
      title: texts.cancelsOne,
      text: formatString(texts.cancelsOneText, named.join('\n')),
      buttonText: carService.cancelScheduledService,
      cancelText: texts.keepVisits,
    });
    return ok;
  };

  const report = (record: LSServiceRecord) => {
    const { LicencePlate: _, VinNumber: __, ...impersonal } = record;
    void trackAnalyticsEvent(AnalyticsFormEnum.CancelService, impersonal);
    void executeMindboxOperation(
      MindboxOperationsEnum.CancelServiceRequest,
      getCarMarketingBody(currentClientCar, userData, getMarketingFields(record, modelName)),
    );
  };

  /** Undefined if the user did not confirm. */
  const cancel = async (): Promise<Outcome | undefined> => {
    const before = await fetchServiceRecords(client);
    const own = before.find(({ CarId }) => CarId === carId);
    if (!own) return { isCancelled: false, title: texts.nothingToCancel };
    const isOnlyVisit = before.length === 1;
    if (!isOnlyVisit && !(await confirm(before))) return undefined;

    if (isOnlyVisit) report(own);
    const result = await deletion.mutateAsync().then(
      (reply) => ({ reply, failure: undefined }),
      (failure: unknown) => ({ reply: undefined, failure }),
    );
    if (isRefusal(result.failure)) throw result.failure;
    const { reply } = result;
    if (isOnlyVisit && reply) {
      const title = reply.UserInfo || reply.ErrorInfo || texts.unsuccessCancel;
      return { isCancelled: !!reply.UserInfo, title };
    }

    const after = await fetchServiceRecords(client).catch(() => undefined);
    if (!after) return { isCancelled: false, title: texts.unclear, text: texts.unclearText };
    const canceled = before.find(({ EventId }) => !after.some((record) => record.EventId === EventId));
    if (!canceled && result.failure) throw result.failure;
    if (!canceled) return { isCancelled: false, title: reply?.ErrorInfo || texts.unsuccessCancel };
    if (canceled.CarId !== carId) {
      const text = formatString(texts.anotherCanceledText, describe(canceled));
      return { isCancelled: false, title: texts.anotherCanceled, text };
    }
    if (!isOnlyVisit) report(canceled);
    return {
      isCancelled: true,
      title: reply?.UserInfo || texts.successCancel,
      text: formatString(texts.canceledVisit, describe(canceled)),
    };
  };

  // `useSend` waits for this promise, so the button stays disabled until the dialog is closed.
  const showResult = ({ isCancelled, ...message }: Outcome) =>
    showActionModal({ variant: isCancelled ? 'success' : 'error', ...message, buttonText: common.close });

  return useSend(cancel, {
    refreshes: [getServiceRecordsQueryKey()],
    onFailure: (failure) =>
      showResult({
        isCancelled: false,
        title: texts.unsuccessCancel,
        text: getFailureText(failure, ''),
      }),
    onSuccess: async (outcome) => {
      if (!outcome) return;
      await showResult(outcome);
      if (outcome.isCancelled) close();
    },
  });
}

import { CreateUnifiedFormOrderDtoEntityEnum } from '@/api/shop/enumerations';
import {
  getServiceRecordsQueryKey,
  useServiceCategoriesQuery,
} from '@/features/cars/dealerSystem/serviceVisitQueries';
import { useVisitBooking } from '@/features/maintenance/booking/useVisitBooking';
import { getVisitMoment } from '@/features/maintenance/visits/getVisitMoment';
import { getCarStickerOrdersQueryKey } from '@/features/shop/queries/keys';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useWayBack } from '@/navigation/useWayBack';
import { useAuth } from '@/services/auth/useAuth';
import { CarStickersApi } from '@/services/backend/registry/content';
import { UnifiedFormApi } from '@/services/backend/registry/shop';
import { getFailureText } from '@/services/errors/getFailureText';
import { useLocale } from '@/services/locale/useLocale';
import { aLogger } from '@/services/logger/aLogger';
import { executeMindboxOperation } from '@/services/marketing/mindbox';
import { MindboxOperationsEnum } from '@/services/marketing/MindboxOperationsEnum';
import { useSend } from '@/ui/kit/requests/useSend';
import { ToastType } from '@/ui/kit/toasts/toastTypes';
import { useToastsDispatch } from '@/ui/kit/toasts/useToastsDispatch';

import type { CarPaintFormValues } from '../carPaintForm';
import {
  type CarPaintOrder,
  findFittingCategory,
  getOrderComment,
  getOrderMarketingBody,
} from './carPaintOrder';

/** The dealer system demands a mileage, which this form does not ask for. */
const ANY_MILEAGE = 1;

const logFailure = (message: string, cause: unknown) =>
  void aLogger.debugError(new Error(message, { cause }));

const createShopOrder = ({ paint, location, date }: CarPaintOrder) =>
  UnifiedFormApi.unifiedFormOrderControllerCreate({
    entityId: paint.id,
    entity: CreateUnifiedFormOrderDtoEntityEnum.CAR_STICKER_FORM,
    payload: {
      dealerPointId: Number(location.code) || 0,
      dealerName: location.name ?? '',
      date: date.toISOString(),
    },
  });

/** The booked visit is the order: what is told to the other services cannot undo it. */
export function useCarPaintOrder(showDate: (date: Date) => void) {
  const { alerts, errorBoundary, formatString } = useLocale().translations;
  const { userData } = useAuth();
  const navigation = useAppNavigation();
  const { whenOnTop } = useWayBack();
  const dispatch = useToastsDispatch();
  const categories = useServiceCategoriesQuery();
  const bookAtDealer = useVisitBooking(showDate);

  const showError = (message: string) =>
    dispatch({
      actionType: 'distinct-id-push',
      id: 'car-paint-error',
      type: ToastType.Error,
      isAutoDismissible: true,
      message,
    });
  const showFailure = (failure: unknown) => showError(`${errorBoundary.title}\n${getFailureText(failure)}`);

  /** Gives the order as it was booked; nothing when it was refused. */
  const place = async (order: CarPaintOrder) => {
    CarStickersApi.carStickersControllerCreateForm({ carStickerId: order.paint.id }).catch(
      (failure: unknown) => logFailure('[Backend] Error on car paint request', failure),
    );

    const comment = getOrderComment(order);
    const { reply, visit, earlier } = await bookAtDealer({ ...order, mileage: ANY_MILEAGE, comment });
    if (earlier && earlier.Notes !== comment) {
      // The next press orders the wrap.
      showError(formatString(alerts.serviceRequest.earlierText, getVisitMoment(earlier)));
      return undefined;
    }
    if (reply?.ErrorInfo || !reply?.UserInfo) showError(reply?.ErrorInfo || errorBoundary.title);
    if (!reply?.UserInfo) return undefined;

    const booked = { ...order, date: visit.date };
    await createShopOrder(booked).catch((failure: unknown) => {
      logFailure('[Backend] Error on unified form create request ', failure);
      showFailure(failure);
    });
    return booked;
  };

  const { send, isSending } = useSend(
    (order: CarPaintOrder) =>
      place(order).catch((cause: unknown) =>
        Promise.reject(new Error('[LS] Error on car paint request', { cause })),
      ),
    {
      refreshes: [getCarStickerOrdersQueryKey(), getServiceRecordsQueryKey()],
      onFailure: (failure) => showFailure((failure as Error).cause),
      onSuccess: (booked) => {
        if (!booked) return;
        dispatch({
          actionType: 'push',
          type: ToastType.Success,
          isAutoDismissible: true,
          message: alerts.serviceRequest.successText,
        });
        void executeMindboxOperation(
          MindboxOperationsEnum.ScheduleService,
          getOrderMarketingBody(booked, userData, new Date()),
        );
        whenOnTop(() => navigation.navigate('CarStickerOrders'));
      },
    },
  );

  const submit = ({ paint, car, licensePlate, location, date }: CarPaintFormValues) => {
    const category = findFittingCategory(categories.data);
    if (paint && car && date && category && location?.code)
      return send({ paint, car, licensePlate, location, date, category });
    // The next press may then find the category.
    if (categories.isError) void categories.refetch();
    return showError(errorBoundary.title);
  };

  return { submit, isSending };
}

/*
 * Turns the values of the car paint form into a visit at a dealer and reports the result in
 * toasts. `submit` checks the values, adds the category and a usable time, and hands the order to
 * `send`, which is built around `placeOrder`. The booking decides the outcome: the sticker request
 * runs beside it, and the shop order follows only when the reply confirms a visit. The string from
 * `placeOrder` becomes the success toast, while undefined means that an error toast has been shown
 * already. The hook needs a form provider above it, because it writes the adjusted date back.
 */
import { useFormContext } from 'react-hook-form';

import { CreateUnifiedFormOrderDtoEntityEnum } from '@/api/shop/enumerations';
import {
  getServiceRecordsQueryKey,
  useServiceCategoriesQuery,
} from '@/features/cars/dealerSystem/serviceVisitQueries';
import { useBookAtDealer } from '@/features/maintenance/booking/useBookAtDealer';
import { replacePastTime } from '@/features/maintenance/booking/visitMoments';
import { visitOnce } from '@/features/maintenance/booking/visitOnce';
import { getCarStickerOrdersQueryKey } from '@/features/shop/queries/keys';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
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

/** The dealer system requires a mileage, but the form has no such field. */
const ANY_MILEAGE = 1;

/**
 * The original failure is kept as `cause`, beside the fixed message that says which request
 * failed.
 */
const logFailure = (message: string, cause: unknown) =>
  void aLogger.debugError(new Error(message, { cause }));

/**
 * A dealer code that is not numeric gives NaN, which `|| 0` turns into 0: '123' is sent as 123,
 * 'A12' as 0.
 */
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

/** The booked visit is the order: it stays valid if the requests to the other services fail. */
export function useCarPaintOrder() {
  const { alerts, carService, errorBoundary } = useLocale().translations;
  const { setValue } = useFormContext<CarPaintFormValues>();
  const { userData } = useAuth();
  const navigation = useAppNavigation();
  const { whenFocused } = useSafeNavigation();
  const dispatch = useToastsDispatch();
  const categories = useServiceCategoriesQuery();
  const bookAtDealer = useBookAtDealer();

  const showError = (message: string) =>
    dispatch({
      actionType: 'distinct-id-push',
      id: 'car-paint-error',
      type: ToastType.Error,
      isAutoDismissible: true,
      message,
    });

  /** Resolves to the message for the user, or to undefined if the dealer system has rejected the visit. */
  const placeOrder = async (order: CarPaintOrder) => {
    // Not awaited, so a slow sticker request does not delay the booking. It needs its own `catch`,
    // since otherwise its rejection would be unhandled.
    CarStickersApi.carStickersControllerCreateForm({ carStickerId: order.paint.id }).catch(
      (failure: unknown) => logFailure('[Backend] Error on car paint request', failure),
    );

    const visit = { ...order, mileage: ANY_MILEAGE, comment: getOrderComment(order) };
    const reply = await bookAtDealer(visit);
    // A reply can hold both an error and `UserInfo`. The error is then shown, but the visit counts
    // as booked and the order goes on. Only a reply without `UserInfo` ends here.
    if (reply?.ErrorInfo || !reply?.UserInfo) showError(reply?.ErrorInfo || errorBoundary.title);
    if (!reply?.UserInfo) return undefined;

    // A failed shop order resolves to another message instead of rejecting, because the visit is
    // already booked and must not be reported as failed.
    return createShopOrder(order).then(
      () => alerts.serviceRequest.successText,
      (failure: unknown) => {
        logFailure('[Backend] Error on unified form create request ', failure);
        return carService.carPaint.mayBeUnlisted;
      },
    );
  };

  const { send, isSending } = useSend(placeOrder, {
    once: visitOnce,
    refreshes: [getCarStickerOrdersQueryKey(), getServiceRecordsQueryKey()],
    onFailure: (failure) => {
      logFailure('[LS] Error on car paint request', failure);
      showError(`${errorBoundary.title}\n${getFailureText(failure)}`);
    },
    onSuccess: (message, order) => {
      // Without a message there is no visit, so the user stays on the form, and no marketing event
      // is sent.
      if (!message) return;
      dispatch({ actionType: 'push', type: ToastType.Success, isAutoDismissible: true, message });
      void executeMindboxOperation(
        MindboxOperationsEnum.ScheduleService,
        getOrderMarketingBody(order, userData, new Date()),
      );
      whenFocused(() => navigation.navigate('CarStickerOrders'));
    },
  });

  const submit = ({ paint, car, licensePlate, location, date }: CarPaintFormValues) => {
    const category = findFittingCategory(categories.data);
    if (paint && car && date && category && location?.code) {
      // The form and the order get the same moment. `date` still holds the old value after
      // `setValue`, so the order must use `moment`.
      const moment = replacePastTime(date);
      setValue('date', moment);
      return send({ paint, car, licensePlate, location, date: moment, category });
    }
    // Reload the categories, so that the next tap can succeed.
    if (categories.isError) void categories.refetch();
    return showError(errorBoundary.title);
  };

  return { submit, isSending };
}

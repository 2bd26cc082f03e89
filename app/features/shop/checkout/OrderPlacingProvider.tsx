import { useMutation, useQueryClient } from '@tanstack/react-query';
import { type PropsWithChildren, useCallback, useEffect, useMemo, useState } from 'react';

import { getBonusesAmountQueryKey } from '@/features/profile/bonuses/queries';
import { getCurrentRoute, navigateTo } from '@/navigation/navigationRef';
import { AnalyticsShopEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { userLeftListeners } from '@/services/auth/sessionListeners';
import { getSessionSignal } from '@/services/auth/tokens/session';
import { useAuth } from '@/services/auth/useAuth';
import { getServiceMessage } from '@/services/errors/extractErrorMessage';
import { getFailureText } from '@/services/errors/getFailureText';
import { useLocale } from '@/services/locale/useLocale';
import { aLogger } from '@/services/logger/aLogger';
import { untilOnline } from '@/services/query/untilOnline';
import { formattedPrice } from '@/services/utils/numberFormats';
import { offerCall } from '@/ui/kit/actionModal/offerCall';
import { showActionModalGlobal } from '@/ui/kit/actionModal/showActionModalGlobal';
import { useErrorModal } from '@/ui/kit/actionModal/useErrorModal';
import { useSend } from '@/ui/kit/requests/useSend';
import { NotificationActionId, ToastType } from '@/ui/kit/toasts/toastTypes';
import { useToastsDispatch } from '@/ui/kit/toasts/useToastsDispatch';

import { withoutPersonalFields } from './orderRequest';
import { arePricesCurrent, type OrderOutcome, type OrderToPlace, placeOrder } from './placeOrder';
import { type GuestOrder, type NextStep, OrderPlacingContext } from './useOrderPlacing';
import { useCart } from '../cart/useCart';
import { getEcomCartItemDto } from '../ecommerce/ecomRecords';
import { trackEcomCreateOrder } from '../ecommerce/ecomTracking';
import { convertShopCartCheckToRecord } from '../queries/cartQueries';
import { getCartCheckQueryKey, getShopCartQueryKey } from '../queries/keys';
import { shopSupportPhones } from '../shopSupportPhones';

const CHECKOUT = 'ShopCreateOrder';
const TOAST_ID = 'shop-order';
const WARNING_TIMEOUT_MS = 8000;

type PlacedOrder = Extract<OrderOutcome, { kind: 'placed' }>;

/** Places orders and shows the result on any screen, also after the buyer has left the checkout. */
export function OrderPlacingProvider({ children }: PropsWithChildren) {
  const { alerts, common, formatString, request, shop } = useLocale().translations;
  const texts = shop.createOrder;
  const client = useQueryClient();
  const dispatch = useToastsDispatch();
  const showErrorModal = useErrorModal(showActionModalGlobal);
  const { isAuth } = useAuth();
  const { removeOrderedItems } = useCart();
  const [guestOrders, setGuestOrders] = useState<readonly GuestOrder[]>([]);
  const [nextStep, setNextStep] = useState<NextStep>();

  const { mutate: emptyCart } = useMutation({
    mutationFn: async ({ lines, session }: Pick<OrderToPlace, 'lines'> & { session: AbortSignal }) => {
      await untilOnline();
      // A guest who has signed in meanwhile has another cart.
      if (session === getSessionSignal()) await removeOrderedItems(lines);
    },
    // Repeated when the network is back: otherwise the next order would contain the same products again.
    retry: 3,
    onError: (failure) => void aLogger.debugError(failure),
  });

  useEffect(
    () =>
      userLeftListeners.add(() => {
        setNextStep(undefined);
        setGuestOrders([]);
      }),
    [],
  );

  const clearNextStep = useCallback(() => {
    setNextStep(undefined);
    dispatch({ actionType: 'hide-by-id', id: TOAST_ID });
  }, [dispatch]);

  const offerNextStep = (step: NextStep, message: string, actionText: string) => {
    setNextStep(step);
    if (getCurrentRoute()?.name === CHECKOUT) return;
    const callback = () => {
      clearNextStep();
      if (step.params) navigateTo(step.screen, step.params);
      else navigateTo(step.screen);
    };
    dispatch({
      actionType: 'push',
      id: TOAST_ID,
      type: step.screen === 'ShopCart' ? ToastType.Warning : ToastType.Success,
      message,
      dismissText: common.close,
      actionText,
      toastAction: { type: NotificationActionId.CustomCallback, payload: { callback } },
    });
  };

  const showWarning = (message: string) =>
    dispatch({
      actionType: 'distinct-message-push',
      type: ToastType.Warning,
      message,
      isAutoDismissible: true,
      autoDismissTimeout: WARNING_TIMEOUT_MS,
    });

  const handlePlaced = ({ lines, total }: OrderToPlace, { id, url }: PlacedOrder) => {
    const products = lines.map((line) =>
      getEcomCartItemDto(line, line.count, { screen: { name: CHECKOUT } }),
    );
    const order = { orderId: id ?? 'unknown', products };
    trackEcomCreateOrder(order);
    if (!isAuth && url) {
      const createdAt = new Date().toISOString();
      setGuestOrders((earlier) => [{ id: id ?? '', total, createdAt, url, isPaid: false }, ...earlier]);
    }
    if (url)
      offerNextStep(
        { screen: 'ShopPaymentView', params: { url, tracking: { order } } },
        texts.placed,
        texts.pay,
      );
    else offerNextStep({ screen: 'MyOrders' }, texts.placed, shop.myOrders.title);
  };

  const { send: place, isSending } = useSend(
    async (order: OrderToPlace) => {
      setNextStep(undefined);
      const session = getSessionSignal();
      const outcome = await placeOrder(client, order, !isAuth);
      if (outcome.kind === 'placed') emptyCart({ lines: order.lines, session });
      return outcome;
    },
    {
      once: {
        getKey: () => 'order',
        getWay: ({ total }) => ({
          title: formatString(alerts.sentRequests.order, formattedPrice(total)),
          ...(isAuth
            ? { hyperText: shop.myOrders.title, onHyperTextPress: () => navigateTo('MyOrders') }
            : offerCall(shopSupportPhones[0])),
        }),
      },
      onSuccess: (outcome, order) => {
        const { cartId } = order.body;
        switch (outcome.kind) {
          case 'placed':
            void trackAnalyticsEvent(AnalyticsShopEnum.CreateOrder, withoutPersonalFields(order.body));
            handlePlaced(order, outcome);
            return;
          case 'cart-error':
            client.setQueryData(getCartCheckQueryKey(cartId), convertShopCartCheckToRecord(outcome.findings));
            // `exact`, to keep the cart check: the service reports a changed price only once, so a refetch would lose it.
            void client.invalidateQueries({ queryKey: getShopCartQueryKey(cartId), exact: true });
            offerNextStep({ screen: 'ShopCart' }, texts.cartChanged, shop.cart.title);
            return;
          case 'bonus-error':
            void client.invalidateQueries({ queryKey: getBonusesAmountQueryKey() });
            showErrorModal(texts.notEnoughBonusesTitle, texts.notEnoughBonusesText);
            return;
          case 'changed':
            showWarning(texts.checkPlease);
        }
      },
      onFailure: (cause, order) => {
        // Outdated prices may be why the order was rejected, so fetch them again.
        arePricesCurrent(client, order).catch((failure: unknown) => void aLogger.debugError(failure));
        showErrorModal(
          request.error.title,
          getFailureText(cause, getServiceMessage(cause) ?? request.error.text),
        );
      },
    },
  );

  const recordPayment = useCallback(
    (url: string, isPaid: boolean) =>
      setGuestOrders((orders) => orders.map((order) => (order.url === url ? { ...order, isPaid } : order))),
    [],
  );

  const value = useMemo(
    () => ({ isPlacing: isSending, place, nextStep, clearNextStep, guestOrders, recordPayment }),
    [isSending, place, nextStep, clearNextStep, guestOrders, recordPayment],
  );
  return <OrderPlacingContext.Provider value={value}>{children}</OrderPlacingContext.Provider>;
}

import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';

import { useRouteParams } from '@/navigation/useAppNavigation';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useAuth } from '@/services/auth/useAuth';
import { useLocale } from '@/services/locale/useLocale';
import { aLogger } from '@/services/logger/aLogger';
import { refreshQueries } from '@/services/query/refreshQueries';
import { ModalTopBar } from '@/ui/kit/headers/ModalTopBar';
import { PaymentPage } from '@/ui/webScreens/payment/PaymentPage';
import { PAYMENT_POLL_INTERVAL_MS, usePayment } from '@/ui/webScreens/payment/usePayment';

import { useOrderPlacing } from '../checkout/useOrderPlacing';
import { trackEcomPurchase } from '../ecommerce/ecomTracking';
import { getShopOrdersQueryKey, getShopProductsQueryKey } from '../queries/keys';
import { useShopOrderByIdQuery } from '../queries/orderQueries';
import { ShopOrderStatusEnum } from '../shopEnums';

const { CancellationCompleted, Pending } = ShopOrderStatusEnum;
const unpaidStates: readonly (string | undefined)[] = [undefined, Pending, CancellationCompleted];

/** Undefined if the order cannot be fetched: for guests, and for orders of another user. */
function useIsOrderPaid(orderId = ''): boolean | undefined {
  const canFetch = !!useAuth().isAuth && !!orderId;
  const { data: order } = useShopOrderByIdQuery(orderId, {
    enabled: canFetch,
    refetchInterval: ({ state: { data } }) =>
      data !== null && unpaidStates.includes(data?.status) && PAYMENT_POLL_INTERVAL_MS,
  });
  return canFetch && order !== null ? !unpaidStates.includes(order?.status) : undefined;
}

/** The payment provider's page. Opens the list of orders after a success or a failure. */
export function ShopPaymentView() {
  const { pay } = useLocale().translations.shop.createOrder;
  const { url, tracking } = useRouteParams('ShopPaymentView');
  const client = useQueryClient();
  const { returnTo } = useSafeNavigation();
  const { nextStep, clearNextStep, recordPayment } = useOrderPlacing();
  const order = tracking?.order;

  // Opened from the list of orders: the banner would offer to pay the same order again.
  const isOffered = !!order && nextStep?.params?.tracking.order.orderId === order.orderId;
  useEffect(() => {
    if (isOffered) clearNextStep();
  }, [isOffered, clearNextStep]);

  const payment = usePayment({
    url,
    isPaid: useIsOrderPaid(order?.orderId),
    onPaid: () => order && trackEcomPurchase(order),
    beforeResult: ({ isPaid }) => {
      recordPayment(url, isPaid);
      return refreshQueries(client, [getShopProductsQueryKey(), getShopOrdersQueryKey()]);
    },
  });

  // The buyer may close the page after the payment, but before it reports the result.
  useEffect(() => () => void refreshQueries(client, [getShopOrdersQueryKey()]), [client]);

  return (
    <PaymentPage
      {...payment}
      url={url}
      topBar={<ModalTopBar title={pay} />}
      onAddress={(address) => {
        // Log without the query string: its parameters give access to the payment.
        aLogger.info('SHOP PAYMENT URL', address.split(/[?#]/)[0]);
        payment.onAddress(address);
      }}
      onDone={() => returnTo('MyOrders')}
    />
  );
}

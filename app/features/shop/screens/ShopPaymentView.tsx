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
import { PAYMENT_POLL_PAUSE, usePayment } from '@/ui/webScreens/payment/usePayment';

import { useOrderPlacing } from '../checkout/useOrderPlacing';
import { trackEcomPurchase } from '../ecommerce/ecomTracking';
import { getShopOrdersQueryKey, getShopProductsQueryKey } from '../queries/keys';
import { useShopOrderByIdQuery } from '../queries/orderQueries';
import { ShopOrderStatusEnum } from '../shopEnums';

const { CancellationCompleted, Pending } = ShopOrderStatusEnum;
const unpaidStates: readonly (string | undefined)[] = [undefined, Pending, CancellationCompleted];

/** Absent where the shop cannot be asked: for a guest, and for an order that is not the user's own. */
function useIsOrderPaid(orderId = ''): boolean | undefined {
  const canAsk = !!useAuth().isAuth && !!orderId;
  const { data: order } = useShopOrderByIdQuery(orderId, {
    enabled: canAsk,
    refetchInterval: ({ state: { data } }) =>
      data !== null && unpaidStates.includes(data?.status) && PAYMENT_POLL_PAUSE,
  });
  return canAsk && order !== null ? !unpaidStates.includes(order?.status) : undefined;
}

/** The provider's page for an order; either result leads on to the list of orders. */
export function ShopPaymentView() {
  const { pay } = useLocale().translations.shop.createOrder;
  const { url, tracking } = useRouteParams('ShopPaymentView');
  const client = useQueryClient();
  const { returnTo } = useSafeNavigation();
  const { notePayment } = useOrderPlacing();
  const order = tracking?.order;

  const payment = usePayment({
    url,
    isPaid: useIsOrderPaid(order?.orderId),
    onPaid: () => order && trackEcomPurchase(order),
    beforeTelling: ({ isPaid }) => {
      notePayment(url, isPaid);
      return refreshQueries(client, [getShopProductsQueryKey(), getShopOrdersQueryKey()]);
    },
  });

  // The buyer may have paid and left before the page has said so.
  useEffect(() => () => void refreshQueries(client, [getShopOrdersQueryKey()]), [client]);

  return (
    <PaymentPage
      {...payment}
      url={url}
      topBar={<ModalTopBar title={pay} />}
      onAddress={(address) => {
        // Its parameters open the payment to whoever reads them.
        aLogger.info('SHOP PAYMENT URL', address.split(/[?#]/)[0]);
        payment.onAddress(address);
      }}
      onDone={() => returnTo('MyOrders')}
    />
  );
}

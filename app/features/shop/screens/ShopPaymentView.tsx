import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useRef, useState } from 'react';

import { useRouteParams } from '@/navigation/useAppNavigation';
import { useWayBack } from '@/navigation/useWayBack';
import { useLocale } from '@/services/locale/useLocale';
import { aLogger } from '@/services/logger/aLogger';
import { refreshQueries } from '@/services/query/refreshQueries';
import { ModalTopBar } from '@/ui/kit/headers/ModalTopBar';
import type { PaymentOutcome } from '@/ui/webScreens/payment/createPaymentWatcher';
import { PaymentPage } from '@/ui/webScreens/payment/PaymentPage';
import { usePaymentWatcher } from '@/ui/webScreens/payment/usePaymentWatcher';

import { trackEcomPurchase } from '../ecommerce/ecomTracking';
import { getShopOrdersQueryKey, getShopProductsQueryKey } from '../queries/keys';

const markers = { success: 'success', failure: 'fail' };

/** The provider's page for an order; either result leads on to the list of orders. */
export function ShopPaymentView() {
  const { pay } = useLocale().translations.shop.createOrder;
  const { url, tracking } = useRouteParams('ShopPaymentView');
  const client = useQueryClient();
  const { returnTo } = useWayBack();
  const [shownOutcome, showOutcome] = useState<PaymentOutcome>();
  const newest = useRef<PaymentOutcome>(undefined);

  const watch = usePaymentWatcher(url, markers, async (outcome) => {
    newest.current = outcome;
    if (outcome.isPaid && tracking?.order) trackEcomPurchase(tracking.order);
    await refreshQueries(client, [getShopProductsQueryKey(), getShopOrdersQueryKey()]);
    // A refusal is no news once the next attempt has succeeded.
    if (newest.current === outcome) showOutcome(outcome);
  });

  // The buyer may have paid and left before the page has said so.
  useEffect(() => () => void refreshQueries(client, [getShopOrdersQueryKey()]), [client]);

  return (
    <PaymentPage
      url={url}
      topBar={<ModalTopBar title={pay} />}
      outcome={shownOutcome}
      onAddress={(address) => {
        // Its parameters open the payment to whoever reads them.
        aLogger.info('SHOP PAYMENT URL', address.split(/[?#]/)[0]);
        watch(address);
      }}
      onDone={() => returnTo('MyOrders')}
    />
  );
}

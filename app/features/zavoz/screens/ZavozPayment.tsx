import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';

import { useRouteParams } from '@/navigation/useAppNavigation';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { HeaderWithBackButton } from '@/ui/kit/headers/HeaderWithBackButton';
import { PaymentPage } from '@/ui/webScreens/payment/PaymentPage';
import { PAYMENT_POLL_INTERVAL_MS, usePayment } from '@/ui/webScreens/payment/usePayment';

import { refreshTariffs, useZavozTelematicsActiveBookingByIdQuery } from '../tariffs/queries';

/** Polls the booking to detect the payment. A declined payment is shown only by the provider's page. */
export function ZavozTelematicsPaymentScreen() {
  const { zavozTariffs } = useLocale().translations.telematics;
  const { paymentUrl, vin, bookingId = '' } = useRouteParams('ZavozPayment');
  const client = useQueryClient();
  const { close } = useSafeNavigation();
  const { data: booking } = useZavozTelematicsActiveBookingByIdQuery(bookingId, {
    enabled: !!bookingId,
    refetchInterval: ({ state }) => !state.data?.isPaid && PAYMENT_POLL_INTERVAL_MS,
  });

  const { outcome, ...payment } = usePayment({ url: paymentUrl, isPaid: !!booking?.isPaid });

  // On unmount, because the user may have paid and left before the next poll.
  useEffect(() => () => refreshTariffs(client, vin), [client, vin]);

  return (
    <PaymentPage
      url={paymentUrl}
      colorVariant="secondary50BG"
      topBar={<HeaderWithBackButton text={zavozTariffs.payTariff} />}
      {...payment}
      outcome={outcome?.isPaid ? outcome : undefined}
      onDone={close}
    />
  );
}

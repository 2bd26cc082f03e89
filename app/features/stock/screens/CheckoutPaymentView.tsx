import { CommonActions } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';

import { useBookingRudeQuery } from '@/features/shop/bookingQueries';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { AnalyticsAVNEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { useAuth } from '@/services/auth/useAuth';
import { useLocale } from '@/services/locale/useLocale';
import { refreshQueries } from '@/services/query/refreshQueries';
import { wait } from '@/services/utils/wait';
import { ModalTopBar } from '@/ui/kit/headers/ModalTopBar';
import type { PaymentOutcome } from '@/ui/webScreens/payment/createPaymentWatcher';
import { PaymentPage } from '@/ui/webScreens/payment/PaymentPage';
import { PAYMENT_POLL_INTERVAL_MS, usePayment } from '@/ui/webScreens/payment/usePayment';

import { isBookingPaid } from '../booked/bookingState';
import { recordBooking } from '../booking/recordBooking';
import { stockKeysEnum } from '../queries/keys';

const RESULT_DELAY_MS = 2000;

const markers = { success: 'success-booking', failure: 'fail-booking' };

/** In Russian in both languages. */
const resultTexts = {
  success: {
    title: 'Спасибо за бронирование!',
    text: 'Оплата прошла успешно!\nВ ближайшее время менеджер свяжется с вами для уточнения деталей бронирования.',
  },
  error: { title: 'Ошибка оплаты', text: 'Пожалуйста, повторите попытку позднее!' },
};

/** Shows the payment page of a booking, and reports the paid booking to the shop. */
export function CheckoutPaymentView() {
  const { checkout } = useLocale().translations;
  const { isAuth } = useAuth();
  const navigation = useAppNavigation();
  const client = useQueryClient();
  const { url, vehicleId, bookingData } = useRouteParams('CheckoutPaymentView');
  const { bookingRequestId = '' } = bookingData;
  const canAsk = !!isAuth && !!bookingRequestId;
  const booking = useBookingRudeQuery(bookingRequestId, {
    enabled: canAsk,
    refetchInterval: ({ state }) => !isBookingPaid(state.data?.data) && PAYMENT_POLL_INTERVAL_MS,
  });

  const payment = usePayment({
    url,
    markers,
    isPaid: canAsk ? isBookingPaid(booking.data?.data) : undefined,
    onPaid: () => recordBooking(bookingData),
    beforeResult: async () => {
      await refreshQueries(client, [[stockKeysEnum.vehiclesAll]]);
      await wait(RESULT_DELAY_MS);
    },
  });

  const leave = ({ isPaid }: PaymentOutcome) => {
    void trackAnalyticsEvent(isPaid ? AnalyticsAVNEnum.SucceedPayment : AnalyticsAVNEnum.FailedPayment);
    navigation.pop(2);
    navigation.dispatch(CommonActions.navigate('StockListModels', undefined, { pop: true }));
  };

  return (
    <PaymentPage
      {...payment}
      url={url}
      topBar={<ModalTopBar title={checkout.title} />}
      texts={resultTexts}
      // Without `vehicleId`, ignore the URLs of the page.
      onAddress={(address) => vehicleId && payment.onAddress(address)}
      onDone={leave}
    />
  );
}

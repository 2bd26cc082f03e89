import { CommonActions } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useRef, useState } from 'react';

import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { AnalyticsAVNEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { useLocale } from '@/services/locale/useLocale';
import { refreshQueries } from '@/services/query/refreshQueries';
import { wait } from '@/services/utils/wait';
import { ModalTopBar } from '@/ui/kit/headers/ModalTopBar';
import type { PaymentOutcome } from '@/ui/webScreens/payment/createPaymentWatcher';
import { PaymentPage } from '@/ui/webScreens/payment/PaymentPage';
import { usePaymentWatcher } from '@/ui/webScreens/payment/usePaymentWatcher';

import { recordBooking } from '../booking/recordBooking';
import { stockKeysEnum } from '../queries/keys';

const RESULT_DELAY = 2000;

const markers = { success: 'success-booking', failure: 'fail-booking' };

/** The same in both languages. */
const resultTexts = {
  success: {
    title: 'Спасибо за бронирование!',
    text: 'Оплата прошла успешно!\nВ ближайшее время менеджер свяжется с вами для уточнения деталей бронирования.',
  },
  error: { title: 'Ошибка оплаты', text: 'Пожалуйста, повторите попытку позднее!' },
};

/** Takes the prepayment of a booking, and records the booking once it is paid. */
export function CheckoutPaymentView() {
  const { checkout } = useLocale().translations;
  const navigation = useAppNavigation();
  const client = useQueryClient();
  const { url, vehicleId, bookingData } = useRouteParams('CheckoutPaymentView');
  const [shownOutcome, showOutcome] = useState<PaymentOutcome>();
  const newest = useRef<PaymentOutcome>(undefined);

  const onAddress = usePaymentWatcher(url, markers, async (outcome) => {
    if (!vehicleId) return;
    newest.current = outcome;
    if (outcome.isPaid) void recordBooking(bookingData);
    await refreshQueries(client, [[stockKeysEnum.vehiclesAll]]);
    await wait(RESULT_DELAY);
    // A refusal is no news once the next attempt has succeeded.
    if (newest.current === outcome) showOutcome(outcome);
  });

  const leave = ({ isPaid }: PaymentOutcome) => {
    void trackAnalyticsEvent(isPaid ? AnalyticsAVNEnum.SucceedPayment : AnalyticsAVNEnum.FailedPayment);
    navigation.pop(2);
    navigation.dispatch(CommonActions.navigate('StockListModels', undefined, { pop: true }));
  };

  return (
    <PaymentPage
      url={url}
      topBar={<ModalTopBar title={checkout.title} />}
      texts={resultTexts}
      outcome={shownOutcome}
      onAddress={onAddress}
      onDone={leave}
    />
  );
}

import { useQueryClient } from '@tanstack/react-query';
import { useRef, useState } from 'react';

import { useWayBack } from '@/navigation/useWayBack';
import { TelematicsTariffConnectionApi } from '@/services/backend/registry/telematics';
import { getFailureText } from '@/services/errors/getFailureText';
import { Refusal } from '@/services/errors/Refusal';
import { useLocale } from '@/services/locale/useLocale';
import { aLogger } from '@/services/logger/aLogger';
import { makeOnce } from '@/services/query/makeOnce';
import { useSend } from '@/ui/kit/requests/useSend';
import { useSuccessToast } from '@/ui/kit/toasts/useSuccessToast';

import type { ZavozRouteParams } from '../../routeParams';
import { fetchActiveBookings, refreshTariffs } from '../queries';
import { type Booking, logPaymentPageFailure, openPaymentPage, requestPaymentPage } from '../useOpenPayment';

type Order = ZavozRouteParams['ZavozTariffOrderConfirmation'];

async function book({ vin, tariff, autoPayment, promoCode, count }: Order): Promise<Booking> {
  const { data } = await TelematicsTariffConnectionApi.tariffConnectionControllerBook({
    tariffCode: tariff.code,
    vin,
    // Only tariffs with a period are offered.
    autoPaymentInterval: tariff.duration!,
    autoPayment,
    promoCode,
    count,
  });
  if (!data?.succeed || !data.requestId) throw new Refusal(data?.clientMessage ?? '');
  return { vin, tariff, requestId: data.requestId, bookingId: data.bookingId };
}

/** The unpaid booking of the tariff; the service refuses a second one. */
async function findBooking({ vin, tariff }: Order): Promise<Booking | undefined> {
  const bookings = await fetchActiveBookings(vin);
  const found = bookings.find(({ tariffCode, isPaid }) => tariffCode === tariff.code && !isPaid);
  return found && { vin, tariff, requestId: found.requestId, bookingId: found.id };
}

/** Books the order and leads to its payment. Once it is booked, a further press asks only for the page. */
export function useTariffBooking(order: Order) {
  const { errorBoundary, telematics } = useLocale().translations;
  const showNotice = useSuccessToast();
  const client = useQueryClient();
  const { returnTo, whenOnTop } = useWayBack();
  const booked = useRef<{ made: Booking; isEarlier: boolean }>(undefined);
  const [error, setError] = useState('');
  const { vin, carId, carBrandId } = order;

  const bookAndFindPage = async () => {
    booked.current ??= await makeOnce({
      find: () => findBooking(order),
      make: () => book(order),
    }).finally(() => refreshTariffs(client, vin));
    const { made: booking, isEarlier } = booked.current;
    const page = await requestPaymentPage(booking);
    if (!page.url) throw new Refusal(page.error);
    return { booking, isEarlier, url: page.url };
  };

  const { send, isSending } = useSend(bookAndFindPage, {
    onSuccess: ({ booking, isEarlier, url }) =>
      whenOnTop(() => {
        returnTo('ZavozTelematicsRemoteControl', { vin, carId, carBrandId });
        openPaymentPage(booking, url);
        // Its terms are those of then, and so is the price on the page.
        if (isEarlier) showNotice(telematics.zavozTariffs.alreadyBooked);
      }),
    onFailure: (cause) => {
      if (booked.current) logPaymentPageFailure(cause);
      else aLogger.error(new Error('Error on book zavoz tariff', { cause }));
      setError(getFailureText(cause) || errorBoundary.title);
    },
  });
  return { pay: () => void send(), isLoading: isSending, error };
}

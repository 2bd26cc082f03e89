/*
 * Runs the purchase of a tariff in two steps: book it, then ask for the address of its payment
 * page. The booking is kept in a ref between attempts, so the state of that ref tells which step
 * is still to be done. On success, the user is taken back to the remote control and the payment
 * page is opened. On failure, the text for the user ends up in `error`.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useRef, useState } from 'react';

import { navigateTo } from '@/navigation/navigationRef';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { TelematicsTariffConnectionApi } from '@/services/backend/registry/telematics';
import { getFailureText } from '@/services/errors/getFailureText';
import { Refusal } from '@/services/errors/Refusal';
import { useLocale } from '@/services/locale/useLocale';
import { aLogger } from '@/services/logger/aLogger';
import { makeOnce } from '@/services/query/makeOnce';
import { useSend } from '@/ui/kit/requests/useSend';

import type { ZavozRouteParams } from '../../routeParams';
import { refreshTariffs } from '../queries';
import { type Booking, logPaymentPageFailure, openPaymentPage, requestPaymentPage } from '../useOpenPayment';

type Order = ZavozRouteParams['ZavozTariffOrderConfirmation'];

async function book({ vin, tariff, autoPayment, promoCode, count }: Order): Promise<Booking> {
  const { data } = await TelematicsTariffConnectionApi.tariffConnectionControllerBook({
    tariffCode: tariff.code,
    vin,
    // Always set: tariffs without a duration are not offered.
    autoPaymentInterval: tariff.duration!,
    autoPayment,
    promoCode,
    count,
  });
  // The payment page cannot be requested without `requestId`, so a success without it is treated
  // as a refusal. An empty message is replaced with the general text in `onFailure`.
  if (!data?.succeed || !data.requestId) throw new Refusal(data?.clientMessage ?? '');
  return { vin, tariff, requestId: data.requestId, bookingId: data.bookingId };
}

/** Books the tariff and opens the payment page. If only the page fails, the next tap does not book again. */
export function useTariffBooking(order: Order) {
  const { alerts, errorBoundary, telematics } = useLocale().translations;
  const client = useQueryClient();
  const { returnTo, whenFocused } = useSafeNavigation();
  // A ref, not state: `onFailure` reads the current value right after the request, and a change
  // needs no new render.
  const booked = useRef<Booking>(undefined);
  const [error, setError] = useState('');
  const { vin, carId, carBrandId, tariff } = order;

  // The ref is set only if the booking succeeds, so a refused one is requested anew on the next
  // tap. The lists are refreshed in `finally` because a booking may exist on the server even if
  // its response was lost.
  const bookAndFindPage = async () => {
    // After a timeout, an unpaid booking in the list may be an older one with other terms, so it is not reused.
    booked.current ??= await makeOnce(() => book(order)).finally(() => refreshTariffs(client, vin));
    const page = await requestPaymentPage(booked.current);
    // Only the address decides. An error that comes along with an address is ignored.
    if (!page.url) throw new Refusal(page.error);
    return { booking: booked.current, url: page.url };
  };

  const { send, isSending } = useSend(bookAndFindPage, {
    once: {
      // Depends on the car and the tariff, for example "tariff VIN a". Orders that differ just in
      // the count, the promo code or automatic payment share a key.
      getKey: () => `tariff ${vin} ${tariff.code}`,
      getWay: () => ({
        title: alerts.sentRequests.tariff,
        hyperText: telematics.zavozTariffs.title,
        onHyperTextPress: () => navigateTo('ZavozTariff', { vin, carId, carBrandId }),
      }),
    },
    // The return has to come before the payment page, so that the page is opened from the remote
    // control and not from the order form.
    onSuccess: ({ booking, url }) =>
      whenFocused(() => {
        returnTo('ZavozTelematicsRemoteControl', { vin, carId, carBrandId });
        openPaymentPage(booking, url);
      }),
    // A kept booking means that the payment page failed. Without one, the booking itself did, and
    // the two are logged differently.
    onFailure: (cause) => {
      if (booked.current) logPaymentPageFailure(cause);
      else aLogger.error(new Error('Error on book zavoz tariff', { cause }));
      setError(getFailureText(cause) || errorBoundary.title);
    },
  });
  return { pay: () => void send(), isLoading: isSending, error };
}

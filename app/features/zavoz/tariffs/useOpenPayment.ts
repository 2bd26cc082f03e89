import { useQueryClient } from '@tanstack/react-query';

import type { TariffResponse } from '@/api/telematics/tariffRecords';
import { navigateTo } from '@/navigation/navigationRef';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { TelematicsTariffConnectionApi } from '@/services/backend/registry/telematics';
import { getFailureText } from '@/services/errors/getFailureText';
import { Refusal } from '@/services/errors/Refusal';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { aLogger } from '@/services/logger/aLogger';
import { useSend } from '@/ui/kit/requests/useSend';
import { useErrorToast } from '@/ui/kit/toasts/useErrorToast';

import { refreshTariffs } from './queries';

/** A booked, unpaid tariff. */
export interface Booking {
  vin: string;
  tariff: TariffResponse;
  bookingId?: string | null;
  requestId?: string | null;
}

export async function requestPaymentPage({ vin, tariff, requestId }: Booking) {
  const { data } = await TelematicsTariffConnectionApi.tariffConnectionControllerGetPaymentWidget({
    vin,
    bookingRequestId: requestId ?? undefined,
    service: tariff.service,
  });
  return { url: data?.url, error: data?.error ?? '' };
}

export const openPaymentPage = ({ vin, tariff, bookingId }: Booking, paymentUrl: string) =>
  navigateTo('ZavozPayment', { paymentUrl, vin, tariffId: tariff.code, bookingId: bookingId ?? undefined });

export const logPaymentPageFailure = (cause: unknown) =>
  void aLogger.error(new Error('Error on get payment widget', { cause }));

/** Opens the payment page of an existing booking. */
export function useOpenPayment() {
  const client = useQueryClient();
  const showError = useErrorToast();
  const { whenFocused } = useSafeNavigation();

  const findPage = async (booking: Booking) => {
    const { url, error } = await requestPaymentPage(booking);
    if (error || !url) throw new Refusal(error);
    return url;
  };

  const { send, isSending } = useSend(findPage, {
    onSuccess: (url, booking) => whenFocused(() => openPaymentPage(booking, url)),
    onFailure: (failure, { vin }) => {
      logPaymentPageFailure(failure);
      // The booking may have been paid or cancelled in the meantime.
      refreshTariffs(client, vin);
      showError(`${localizedStrings.errorBoundary.title}\n${getFailureText(failure)}`.trim());
    },
  });
  return { openPayment: (booking: Booking) => void send(booking), isOpening: isSending };
}

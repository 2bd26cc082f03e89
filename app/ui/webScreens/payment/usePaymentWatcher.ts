import { useMemo } from 'react';

import { createPaymentWatcher, type PaymentMarkers, type PaymentOutcome } from './createPaymentWatcher';

/** Gives the `onAddress` of a `PaymentPage` whose result shows in its addresses. */
export function usePaymentWatcher(
  url: string,
  { success, failure }: PaymentMarkers,
  onOutcome: (outcome: PaymentOutcome) => unknown,
): (address: string) => void {
  const watch = useMemo(() => createPaymentWatcher(url, { success, failure }), [url, success, failure]);
  return (address) => {
    const outcome = watch(address);
    if (outcome) onOutcome(outcome);
  };
}

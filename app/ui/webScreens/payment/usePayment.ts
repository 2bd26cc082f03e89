import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';

import { createPaymentWatcher, type PaymentMarkers, type PaymentOutcome } from './createPaymentWatcher';

export const PAYMENT_POLL_INTERVAL_MS = 3000;

const PAID: PaymentOutcome = { isPaid: true };
const orderMarkers: PaymentMarkers = { success: 'success', failure: 'fail' };

interface PaymentOptions {
  url: string;
  /** By default those of an order. */
  markers?: PaymentMarkers;
  /**
   * Whether the backend has confirmed the payment; false until it has responded. Without confirmation a payment is
   * never shown as a success. Undefined where the backend cannot confirm payments: then the result comes from the
   * page's URLs and may change.
   */
  isPaid: boolean | undefined;
  /** Called once, when the payment has succeeded. */
  onPaid?: () => unknown;
  /** Runs before the result is shown. */
  beforeResult?: (outcome: PaymentOutcome) => Promise<unknown>;
}

/** Determines the result of a payment. Returns the props for `PaymentPage`. */
export function usePayment({
  url,
  markers: { success, failure } = orderMarkers,
  isPaid,
  onPaid,
  beforeResult,
}: PaymentOptions) {
  const watch = useMemo(() => createPaymentWatcher(url, { success, failure }), [url, success, failure]);
  const [claimed, setClaimed] = useState<PaymentOutcome>();
  const [outcome, setOutcome] = useState<PaymentOutcome>();
  const hasBeenPaid = useRef(false);

  const isChecking = isPaid === false && !!claimed?.isPaid;
  const known = isPaid ? PAID : isChecking ? undefined : claimed;

  const prepare = useEffectEvent(async (news: PaymentOutcome) => {
    if (news.isPaid && !hasBeenPaid.current) {
      hasBeenPaid.current = true;
      onPaid?.();
    }
    await beforeResult?.(news);
  });
  useEffect(() => {
    if (!known) return undefined;
    // Ignore an earlier failure when the next attempt has succeeded.
    let isNewest = true;
    void prepare(known).then(() => isNewest && setOutcome(known));
    return () => {
      isNewest = false;
    };
  }, [known]);

  return {
    outcome,
    isChecking,
    onAddress: (address: string) => {
      const news = watch(address);
      if (news) setClaimed(news);
    },
  };
}

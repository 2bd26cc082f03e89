import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';

import { createPaymentWatcher, type PaymentMarkers, type PaymentOutcome } from './createPaymentWatcher';

/** Between two questions to the backend about whether a payment has arrived. */
export const PAYMENT_POLL_PAUSE = 3000;

const PAID: PaymentOutcome = { isPaid: true };
const orderMarkers: PaymentMarkers = { success: 'success', failure: 'fail' };

interface PaymentOptions {
  /** Of the provider's page. */
  url: string;
  /** Those of an order by default. */
  markers?: PaymentMarkers;
  /**
   * What the backend says, false also before it has answered: only this makes a payment a success. Absent for
   * whoever cannot ask, who is told what the page's addresses say, and if they take it back.
   */
  isPaid: boolean | undefined;
  /** At the first success, once. */
  onPaid?: () => unknown;
  /** What has to be done before the user hears of an outcome. */
  beforeTelling?: (outcome: PaymentOutcome) => Promise<unknown>;
}

/** Finds out how a payment has ended, and gives the `PaymentPage` what it needs for that. */
export function usePayment({
  url,
  markers: { success, failure } = orderMarkers,
  isPaid,
  onPaid,
  beforeTelling,
}: PaymentOptions) {
  const watch = useMemo(() => createPaymentWatcher(url, { success, failure }), [url, success, failure]);
  const [claimed, setClaimed] = useState<PaymentOutcome>();
  const [outcome, tell] = useState<PaymentOutcome>();
  const hasBeenPaid = useRef(false);

  const isChecking = isPaid === false && !!claimed?.isPaid;
  const known = isPaid ? PAID : isChecking ? undefined : claimed;

  const prepare = useEffectEvent(async (news: PaymentOutcome) => {
    if (news.isPaid && !hasBeenPaid.current) {
      hasBeenPaid.current = true;
      onPaid?.();
    }
    await beforeTelling?.(news);
  });
  useEffect(() => {
    if (!known) return undefined;
    // A refusal is no news once the next attempt has succeeded.
    let isNewest = true;
    void prepare(known).then(() => isNewest && tell(known));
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

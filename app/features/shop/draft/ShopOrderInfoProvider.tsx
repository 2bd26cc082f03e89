/*
 * Holds the order draft in state and shares it through a context, with a ref that has the newest
 * draft between renders. Edits go through `setInfo`, which also stores them; restoring and
 * resetting use `replace`, which changes only memory. When a user id appears, an effect loads the
 * bonus balance and the stored choices together and merges them with edits made meanwhile.
 */
import { useQueryClient } from '@tanstack/react-query';
import { type PropsWithChildren, useCallback, useEffect, useMemo, useRef, useState } from 'react';

import { getBonusesAmountQueryOptions } from '@/features/profile/bonuses/queries';
import { useAuth } from '@/services/auth/useAuth';
import { aLogger } from '@/services/logger/aLogger';

import { type ShopOrderInfo, type ShopOrderRecipient, initialShopOrderInfo } from './shopOrderInfo';
import { keepRecentEdits, readStoredDraft, storeDraftChange, storeField } from './storedDraft';
import { ShopOrderInfoContext, type ShopOrderInfoContextValue } from './useShopOrderInfo';

/** Keeps the order draft. At sign-in, restores the stored choices and sets the user as the recipient. */
export function ShopOrderInfoProvider({ children }: PropsWithChildren) {
  const client = useQueryClient();
  const { userData } = useAuth();
  const [info, showInfo] = useState(initialShopOrderInfo);
  // No storage writes in a state updater function: React may run it twice or later.
  const latest = useRef(info);

  const replace = useCallback((draft: ShopOrderInfo) => {
    latest.current = draft;
    showInfo(draft);
  }, []);

  // `latest` changes at once, not at the next render, so two calls in a row build on each other.
  const setInfo = useCallback<ShopOrderInfoContextValue['setInfo']>(
    (next) =>
      replace(storeDraftChange(latest.current, typeof next === 'function' ? next(latest.current) : next)),
    [replace],
  );

  // Depend on single fields: a token refresh creates a new `userData` object, which must not reset the draft.
  const userId = userData?.sub;
  const {
    email,
    phone,
    first_name: firstName,
    last_name: lastName,
    middle_name: patronymic,
  } = userData?.ext ?? {};
  const recipient = useMemo<ShopOrderRecipient>(
    () => ({
      isAutoLoaded: true,
      contactWay: 'phone',
      email: email ?? '',
      phone: phone ?? '',
      firstName: firstName ?? '',
      lastName: lastName ?? '',
      patronymic: patronymic ?? '',
    }),
    [email, phone, firstName, lastName, patronymic],
  );

  useEffect(() => {
    if (!userId) return undefined;
    // Drafts are replaced and not mutated, so this reference stays a true snapshot for finding
    // later edits.
    const before = latest.current;
    let isSameUser = true;

    // If either part fails, nothing is restored and the current draft stays as it is.
    Promise.all([client.ensureQueryData(getBonusesAmountQueryOptions()), readStoredDraft(client)])
      .then(([bonuses, stored]) => {
        if (!isSameUser) return;
        replace(keepRecentEdits(before, latest.current, { ...stored, recipient, bonuses: bonuses ?? 0 }));
        // Without a payment method in the merged draft, the stored one is outdated and is deleted.
        if (!latest.current.payment) storeField('payment', null);
      })
      .catch((cause: unknown) => {
        if (isSameUser) aLogger.warn(new Error('Warning on initialization shop order info', { cause }));
      });

    // Runs at sign-out, on a change of user or of recipient data, and at unmount. It uses
    // `replace` because `setInfo` would also delete the stored choices, which the next sign-in
    // needs.
    return () => {
      isSameUser = false;
      replace(initialShopOrderInfo);
    };
  }, [client, replace, userId, recipient]);

  const value = useMemo(() => ({ info, setInfo }), [info, setInfo]);
  return <ShopOrderInfoContext.Provider value={value}>{children}</ShopOrderInfoContext.Provider>;
}

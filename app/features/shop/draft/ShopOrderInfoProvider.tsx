import { useQueryClient } from '@tanstack/react-query';
import { type PropsWithChildren, useCallback, useEffect, useMemo, useRef, useState } from 'react';

import { getBonusesAmountQueryOptions } from '@/features/profile/bonuses/queries';
import { useAuth } from '@/services/auth/useAuth';
import { aLogger } from '@/services/logger/aLogger';

import { type ShopOrderInfo, type ShopOrderRecipient, initialShopOrderInfo } from './shopOrderInfo';
import { keepEdits, readStoredDraft, storeDraftChange, storeField } from './storedDraft';
import { ShopOrderInfoContext, type ShopOrderInfoContextValue } from './useShopOrderInfo';

/** Holds the order draft; a signed-in user gets back their stored choices and is the recipient. */
export function ShopOrderInfoProvider({ children }: PropsWithChildren) {
  const client = useQueryClient();
  const { userData } = useAuth();
  const [info, showInfo] = useState(initialShopOrderInfo);
  // Storing is no work for an updater function, which React may run twice or late.
  const latest = useRef(info);

  const replace = useCallback((draft: ShopOrderInfo) => {
    latest.current = draft;
    showInfo(draft);
  }, []);

  const setInfo = useCallback<ShopOrderInfoContextValue['setInfo']>(
    (next) =>
      replace(storeDraftChange(latest.current, typeof next === 'function' ? next(latest.current) : next)),
    [replace],
  );

  // A token that is renewed during a checkout, and says the same of its user, leaves the draft alone.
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
    const before = latest.current;
    let isSameUser = true;

    Promise.all([client.ensureQueryData(getBonusesAmountQueryOptions()), readStoredDraft(client)])
      .then(([bonuses, stored]) => {
        if (!isSameUser) return;
        replace(keepEdits(before, latest.current, { ...stored, recipient, bonuses: bonuses ?? 0 }));
        if (!latest.current.payment) storeField('payment', null);
      })
      .catch((cause: unknown) => {
        if (isSameUser) aLogger.warn(new Error('Warning on initialization shop order info', { cause }));
      });

    return () => {
      isSameUser = false;
      replace(initialShopOrderInfo);
    };
  }, [client, replace, userId, recipient]);

  const value = useMemo(() => ({ info, setInfo }), [info, setInfo]);
  return <ShopOrderInfoContext.Provider value={value}>{children}</ShopOrderInfoContext.Provider>;
}

import { useEffect, useEffectEvent, useState } from 'react';

import type { ShopPromoCodeResponse } from '@/api/shop/deliveryRecords';
import { getFailureText } from '@/services/errors/getFailureText';
import { isRefusal } from '@/services/errors/isRefusal';
import { useLocale } from '@/services/locale/useLocale';
import { PromoCodeField, usePromoCode } from '@/ui/kit/forms/PromoCodeField';

import { isDiscounted } from './orderSums';
import { useOrderPlacing } from './useOrderPlacing';
import { useCart } from '../cart/useCart';
import { fetchPromo } from '../queries/deliveryQueries';

/** Checks the typed promo code. `promo` is null unless it matches the current text, phone and cart. */
export function useOrderPromo(phone = '') {
  const { items } = useCart();
  const { isPlacing } = useOrderPlacing();
  const [latest, setLatest] = useState<{ phone: string; text: string; response: ShopPromoCodeResponse }>();
  const code = usePromoCode(async (text) => {
    const response = await fetchPromo(phone, text);
    setLatest({ phone, text, response });
    return response;
  });
  // Check again for another phone, and after an order request: an expired code may be why it was rejected.
  const checkAgain = useEffectEvent(() => {
    if (!isPlacing) code.fieldProps.onChange(code.text);
  });
  useEffect(() => checkAgain(), [phone, isPlacing]);

  const isRefused = code.state?.status === 'failed' && isRefusal(code.state.failure);
  // Keep the discount when a check gets no response: the code is checked again right before the order is sent.
  const response =
    latest?.phone === phone && latest.text === code.text && !isRefused ? latest.response : null;
  const fitsCart = Object.values(items).some((line) => isDiscounted(line, response));
  return { ...code, phone, promo: fitsCart ? response : null, isDisabled: !phone || isPlacing };
}

export function ShopOrderPromocode({
  state,
  promo,
  isDisabled,
  fieldProps,
  whenChecked,
}: ReturnType<typeof useOrderPromo>) {
  const { formatString, shop } = useLocale().translations;
  const texts = shop.createOrder.promocode;

  const getError = () => {
    if (promo) return undefined;
    if (state?.status === 'failed') return getFailureText(state.failure, texts.invalid);
    return state?.status === 'checked' ? texts.noApplicableItemsInCart : undefined;
  };

  return (
    <PromoCodeField
      {...fieldProps}
      label={texts.label}
      isDisabled={isDisabled}
      error={getError()}
      success={promo ? formatString(texts.success, promo.discountValue) : undefined}
      onSubmitEditing={() => void whenChecked()}
    />
  );
}

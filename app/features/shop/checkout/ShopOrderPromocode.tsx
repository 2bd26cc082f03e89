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

/** The typed code and what it gives. `promo` belongs to the present text, and fits the present cart. */
export function useOrderPromo(phone = '') {
  const { items } = useCart();
  const { isPlacing } = useOrderPlacing();
  const [known, setKnown] = useState<{ phone: string; text: string; answer: ShopPromoCodeResponse }>();
  const code = usePromoCode(async (text) => {
    const answer = await fetchPromo(phone, text);
    setKnown({ phone, text, answer });
    return answer;
  });
  // An answer holds for the phone that it was asked with, and may be why an order has come to nothing.
  const checkAgain = useEffectEvent(() => {
    if (!isPlacing) code.fieldProps.onChange(code.text);
  });
  useEffect(() => checkAgain(), [phone, isPlacing]);

  const isRefused = code.state?.status === 'failed' && isRefusal(code.state.failure);
  // A missing answer takes no discount away: the code is checked once more right before an order is sent.
  const answer = known?.phone === phone && known.text === code.text && !isRefused ? known.answer : null;
  const fitsCart = Object.values(items).some((line) => isDiscounted(line, answer));
  return { ...code, phone, promo: fitsCart ? answer : null, isDisabled: !phone || isPlacing };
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
    return state?.status === 'answered' ? texts.noApplicableItemsInCart : undefined;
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

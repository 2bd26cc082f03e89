import { useEffect, useEffectEvent } from 'react';

import { ShopOrdersInfoApi } from '@/services/backend/registry/shop';
import { isUnanswered } from '@/services/errors/isUnanswered';
import { useLocale } from '@/services/locale/useLocale';
import { readRecord } from '@/services/query/answers';
import { toDigits } from '@/services/utils/phones';
import { PromoCodeField, usePromoCode } from '@/ui/kit/forms/PromoCodeField';

import { isDiscounted } from './orderSums';
import { useCart } from '../cart/useCart';

/** The typed code and what it gives. `promo` belongs to the present text, and fits the present cart. */
export function useOrderPromo(phone = '') {
  const { items } = useCart();
  const code = usePromoCode(async (text) =>
    readRecord(await ShopOrdersInfoApi.shopOrderInfoControllerCheckPromoCode(toDigits(phone), text)),
  );
  // An answer holds for the phone that it was asked with.
  const checkAgain = useEffectEvent(() => code.fieldProps.onChange(code.text));
  useEffect(() => checkAgain(), [phone]);

  const answer = code.state?.status === 'answered' ? code.state.answer : null;
  const fitsCart = Object.values(items).some((line) => isDiscounted(line, answer));
  return { ...code, promo: fitsCart ? answer : null, isDisabled: !phone };
}

export function ShopOrderPromocode({
  state,
  promo,
  isDisabled,
  fieldProps,
  whenChecked,
}: ReturnType<typeof useOrderPromo>) {
  const { connection, formatString, shop } = useLocale().translations;
  const texts = shop.createOrder.promocode;

  const getError = () => {
    if (state?.status === 'failed')
      return isUnanswered(state.failure) ? connection.notConnection : texts.invalid;
    return state?.status === 'answered' && !promo ? texts.noApplicableItemsInCart : undefined;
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

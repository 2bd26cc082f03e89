import { ReferralApi } from '@/services/backend/registry/content';
import { getFailureText } from '@/services/errors/getFailureText';
import { isRefusal } from '@/services/errors/isRefusal';
import { lookUpText } from '@/services/locale/lookUpText';
import { useLocale } from '@/services/locale/useLocale';
import { usePromoCode } from '@/ui/kit/forms/PromoCodeField';

/** Null if the code does not exist. Rejects if the service could not check it. */
async function checkCode(code: string): Promise<{ type?: string | null } | null> {
  try {
    const { data } = await ReferralApi.referalCodeControllerCheckReferalCode(code);
    return data?.status === 'success' ? data : null;
  } catch (failure) {
    if (isRefusal(failure)) return null;
    throw failure;
  }
}

export function useReferralCode() {
  const { createOrder, promoCodes } = useLocale().translations.shop;
  const { text, state, whenChecked, fieldProps } = usePromoCode(checkCode);
  const isUnknown = state?.status === 'checked' && !state.result;
  const type = state?.status === 'checked' ? state.result?.type : undefined;
  const failureText = state?.status === 'failed' ? getFailureText(state.failure) : undefined;

  return {
    text,
    isUnknown,
    /** The type of a valid code. Some have none. */
    type,
    /** Waits until the current text is checked. True if it is valid or empty. */
    passes: async () => {
      const outcome = await whenChecked();
      return !outcome || (outcome.status === 'checked' && !!outcome.result);
    },
    fieldProps: {
      ...fieldProps,
      label: createOrder.promocode.label,
      error: isUnknown ? createOrder.promocode.invalid : failureText,
      success: type ? lookUpText(promoCodes.checkout, type) || promoCodes.succeed : undefined,
    },
  };
}

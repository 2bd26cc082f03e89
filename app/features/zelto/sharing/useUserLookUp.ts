import type { IdentityUser } from '@/services/auth/identity/identityTypes';
import { IDPClientApi } from '@/services/auth/identity/IDPClientApi';
import { useAuth } from '@/services/auth/useAuth';
import { getFailureText } from '@/services/errors/getFailureText';
import { isRefusal } from '@/services/errors/isRefusal';
import { useLocale } from '@/services/locale/useLocale';
import { useLatestCheck } from '@/services/query/useLatestCheck';
import { toDigits } from '@/services/utils/phones';
import { PHONE_DIGITS } from '@/ui/kit/forms/formats/phoneMask';

const isComplete = (phone: string) => toDigits(phone).length >= PHONE_DIGITS;

export const isSamePhone = (one?: string, other?: string) => toDigits(one) === toDigits(other);

async function findUser(phone: string): Promise<IdentityUser | null> {
  try {
    const { data } = await IDPClientApi.getUserByPhone(phone);
    return data?.id ? data : null;
  } catch (failure) {
    if (isRefusal(failure)) return null;
    throw failure;
  }
}

/** `onUser` is called only for the latest phone number, and with null for the owner's own. */
export function useUserLookUp(phone: string, onUser: (user: IdentityUser | null) => void) {
  const { noUser, wrongUser } = useLocale().translations.telematics.shareAccess.edit;
  const ownPhone = useAuth().userData?.ext.phone;
  const isOwner = (user: IdentityUser) => isSamePhone(user.phone, ownPhone);

  const { checkDebounced, getOutcome, discard, getState } = useLatestCheck(findUser, {
    onOutcome: (outcome) => {
      const user = outcome.status === 'checked' ? outcome.result : null;
      onUser(user && !isOwner(user) ? user : null);
    },
  });
  const state = getState(phone);

  const getError = () => {
    if (state?.status === 'failed') return getFailureText(state.failure);
    if (state?.status !== 'checked') return undefined;
    if (!state.result) return noUser;
    return isOwner(state.result) ? wrongUser : undefined;
  };

  return {
    isSearching: state?.status === 'checking',
    error: getError(),
    searchSoon: (text: string) => (isComplete(text) ? checkDebounced(text) : discard()),
    /** Waits for the result. Sends a request only if there is none yet, or after a failure. */
    searchForUser: async () => void (isComplete(phone) && (await getOutcome(phone))),
  };
}

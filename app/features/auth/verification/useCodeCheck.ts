import { useQueryClient } from '@tanstack/react-query';
import { useRef, useState } from 'react';

import { useRefreshUserTraits } from '@/features/profile/useRefreshUserTraits';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { AnalyticsAuthEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { IDPClientApi } from '@/services/auth/identity/IDPClientApi';
import { getLoginChallengeQueryKey } from '@/services/auth/signIn/loginQueries';
import { useHandleLogin } from '@/services/auth/signIn/useHandleLogin';
import { getAuthorizationCode } from '@/services/auth/tokens/finalUrl';
import { getSessionSignal } from '@/services/auth/tokens/session';
import { useLocale } from '@/services/locale/useLocale';
import { aLogger } from '@/services/logger/aLogger';
import { useSuccessToast } from '@/ui/kit/toasts/useSuccessToast';

import type { AuthRouteParams } from '../routeParams';
import { explainRefusal } from './verificationErrors';

interface Options {
  purpose: AuthRouteParams['PhoneVerification'];
  /** The code was correct and cannot be used again. */
  onAccepted: () => void;
  onRefused: (reason: string) => void;
}

/**
 * Checks the SMS code, then changes the phone or signs the user in. Continues after the user has left the screen, but
 * not after a sign-out or another sign-in.
 */
export function useCodeCheck({ purpose, onAccepted, onRefused }: Options) {
  const { profile, formatString } = useLocale().translations;
  const client = useQueryClient();
  const navigation = useAppNavigation();
  const showSuccess = useSuccessToast();
  const refreshUserTraits = useRefreshUserTraits();
  const handleLogin = useHandleLogin({
    isRegistration: purpose.type !== 'phone-change' && purpose.isRegistration,
    isForgotPassword: purpose.type === 'recover-access',
  });
  const [isChecking, setIsChecking] = useState(false);
  const acceptedCode = useRef<string>(undefined);

  const changePhone = async (flowId: string, code: string) => {
    const session = getSessionSignal();
    const { newPhone } = (await IDPClientApi.patchIdentityPhone({ flowId, code })).data;
    if (session.aborted) return;
    void trackAnalyticsEvent(AnalyticsAuthEnum.ChangePhone);
    onAccepted();
    showSuccess(formatString(profile.phoneChange.succeed, newPhone));
    await refreshUserTraits();
    if (navigation.isFocused()) navigation.goBack();
  };

  const logIn = async (flowId: string, code: string, userId: string, isRegistration: boolean) => {
    const session = getSessionSignal();
    // `aborted` is not enough: when a guest signs in, the signal is only replaced.
    const hasSessionChanged = () => session !== getSessionSignal();
    // The service accepts a code only once. After a failed sign-in, a retry uses the session that the code has opened.
    if (code !== acceptedCode.current) {
      await IDPClientApi.completeVerificationFlow({ flowId, code, userId, isRegistration });
      if (hasSessionChanged()) throw new Error('The session has changed in the meantime');
      acceptedCode.current = code;
      if (purpose.type === 'recover-access') void trackAnalyticsEvent(AnalyticsAuthEnum.RecoverAccess);
      onAccepted();
    }
    // The authorization below needs no password, because the code has opened a session. It replaces the code verifier,
    // so the cached login challenge of the sign-in forms no longer works.
    client.removeQueries({ queryKey: getLoginChallengeQueryKey() });
    const response = await IDPClientApi.createLoginRequest(true);
    await handleLogin(getAuthorizationCode(response), hasSessionChanged);
  };

  const check = async (flowId: string, code: string) => {
    setIsChecking(true);
    try {
      if (purpose.type === 'phone-change') await changePhone(flowId, code);
      else await logIn(flowId, code, purpose.userId, purpose.isRegistration);
    } catch (failure) {
      aLogger.debugError(failure);
      onRefused(explainRefusal(failure));
    } finally {
      setIsChecking(false);
    }
  };

  return { isChecking, check };
}

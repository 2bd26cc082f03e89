/*
 * Offers two buttons that call the token services and report the outcome as a toast. Each check
 * waits for its service, reduces the token to true or false and hands that to a shared hook with a
 * fixed text. Errors thrown while getting a token go to the logger and show no toast.
 */
import { useState } from 'react';

import { refreshAccessToken } from '@/services/auth/tokens/accessTokens';
import { useAuth } from '@/services/auth/useAuth';
import { aLogger } from '@/services/logger/aLogger';
import { getFcmToken, requestUserNotificationPermission } from '@/services/push/pushToken';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithIcon } from '@/ui/kit/buttons/ButtonWithIcon';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { ToastType } from '@/ui/kit/toasts/toastTypes';
import { useToastsDispatch } from '@/ui/kit/toasts/useToastsDispatch';
import { IconEnum } from '@/ui/theme/icons';

/** Shows only whether a check succeeded, never the token. */
function useOutcomeToast(id: string) {
  const dispatch = useToastsDispatch();
  // Success and failure of one check use the same toast id.
  return (isGood: boolean, message: string) =>
    dispatch({
      actionType: 'distinct-id-push',
      id,
      type: isGood ? ToastType.Success : ToastType.Error,
      message,
      isAutoDismissible: true,
    });
}

export function AccessTokenCheck() {
  const { isAuth } = useAuth();
  const showOutcome = useOutcomeToast('test-get-token');
  const [isBusy, setIsBusy] = useState(false);
  // Must stay below the hooks: `isAuth` can change between renders, and React needs the same hooks
  // in each of them.
  if (!isAuth) return null;

  const check = async () => {
    // Disables the button, so that a second tap cannot start another refresh meanwhile.
    setIsBusy(true);
    try {
      const token = await refreshAccessToken();
      showOutcome(!!token, token ? 'The access token was refreshed' : 'Cannot get token');
    } catch (failure) {
      aLogger.debugError(failure);
    } finally {
      // Runs after an error too; otherwise a failed refresh would leave the button disabled.
      setIsBusy(false);
    }
  };
  return (
    <ButtonWithText
      text="Refresh and get access token"
      styleVariant={ButtonStyleVariantEnum.Black}
      disabled={isBusy}
      isLoading={isBusy}
      onPress={() => void check()}
    />
  );
}

export function PushTokenCheck() {
  const showOutcome = useOutcomeToast('test-get-fcm-token');

  const check = async () => {
    // Asked first, so that a refusal gets its own message and is not mistaken for a missing token.
    if (!(await requestUserNotificationPermission())) {
      showOutcome(false, 'No notification permission has been got');
      return;
    }
    try {
      const token = await getFcmToken();
      showOutcome(!!token, token ? 'The device has a push token' : 'Cannot get FCM token');
    } catch (cause) {
      // The wrapper adds context to the log, and `cause` keeps the original error.
      aLogger.debugError(new Error('Warning: error when trying to get FCM token', { cause }));
    }
  };
  return <ButtonWithIcon leftIcon={IconEnum.TurnOn} text="Get FCM token" onPress={() => void check()} />;
}

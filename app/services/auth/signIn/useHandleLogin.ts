import { StackActions } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';

import { getCurrentRoute, navigateTo, navigationRef } from '@/navigation/navigationRef';
import { block, unblock } from '@/platform/uiBlockers';
import { AnalyticsAuthEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { getUserMarketingFields } from '@/services/marketing/getUserMarketingFields';
import { executeMindboxOperation } from '@/services/marketing/mindbox';
import { MindboxOperationsEnum } from '@/services/marketing/MindboxOperationsEnum';
import { sendFcmToken } from '@/services/push/pushToken';

import type { UserData } from '../authContext';
import { checkIsPinAuthValid } from '../pinUnlock';
import { clearServerData } from '../signOut/clearServerData';
import { getAccessTokenAndSave } from '../tokens/tokenExchange';
import { useAuth } from '../useAuth';

interface LoginOptions {
  isForgotPassword?: boolean;
  isRegistration?: boolean;
}

/** Lets the sign-in screen settle before the next one replaces it. */
const FIRST_SCREEN_DELAY_MS = 500;

const loginEvents = new Map<string, AnalyticsAuthEnum>([
  ['LoginByDealer', AnalyticsAuthEnum.LoginByDealer],
  ['LoginByPhone', AnalyticsAuthEnum.LoginByPhone],
]);

function reportToMarketing(user: UserData | undefined): void {
  void executeMindboxOperation(MindboxOperationsEnum.Login, {
    customerAction: { customFields: getUserMarketingFields(user) },
    customer: { ids: { clientID: user?.sub } },
  });
}

/** Replaces PhoneVerification. If the user has left it during the check, keeps the current screen below the new one. */
function openAfterVerification(name: 'SuccessfulSignUp' | 'ChangePassword', params?: object): void {
  const open = getCurrentRoute()?.name === 'PhoneVerification' ? StackActions.replace : StackActions.push;
  navigationRef.dispatch(open(name, params));
}

/** Completes a sign-in with its authorization code. Rejects if the code cannot be exchanged. */
export function useHandleLogin({ isForgotPassword = false, isRegistration = false }: LoginOptions = {}) {
  const client = useQueryClient();
  const { handleChangeAuth, loadUserData, setIsPinAuth } = useAuth();

  const openFirstScreen = () => {
    if (isRegistration) {
      openAfterVerification('SuccessfulSignUp');
    } else if (isForgotPassword) {
      openAfterVerification('ChangePassword', { isLogin: true });
    } else if (checkIsPinAuthValid()) {
      setIsPinAuth(true);
      navigateTo('Tabs', { screen: 'News' });
    } else {
      block('lock');
      navigateTo('Lock');
    }
    unblock('sign-in');
  };

  return async (grant: { code: string; state: string }, isCancelled?: () => boolean): Promise<void> => {
    const { token } = await getAccessTokenAndSave(grant, isCancelled);
    clearServerData(client);
    handleChangeAuth(true);
    const user = loadUserData(token);
    const event = loginEvents.get(getCurrentRoute()?.name ?? '');
    if (event) void trackAnalyticsEvent(event);
    reportToMarketing(user);
    // Prompts for the new user, such as the consent, must wait: the first screen would cover them.
    block('sign-in');
    setTimeout(openFirstScreen, FIRST_SCREEN_DELAY_MS);
    void sendFcmToken();
  };
}

import { StackActions } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';

import { getCurrentRoute, navigateTo, navigationRef } from '@/navigation/navigationRef';
import { block, unblock } from '@/platform/uiBlockers';
import { AnalyticsAuthEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { executeMindboxOperation } from '@/services/marketing/mindbox';
import { formatMindboxPhone } from '@/services/marketing/mindboxFormats';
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

/** Milliseconds that the sign-in screen keeps to settle before the next one replaces it. */
const FIRST_SCREEN_DELAY = 500;

const loginEvents = new Map<string, AnalyticsAuthEnum>([
  ['LoginByDealer', AnalyticsAuthEnum.LoginByDealer],
  ['LoginByPhone', AnalyticsAuthEnum.LoginByPhone],
]);

function reportToMarketing(user: UserData | undefined): void {
  const traits = user?.ext;
  void executeMindboxOperation(MindboxOperationsEnum.Login, {
    customerAction: {
      customFields: {
        email: traits?.email,
        name: traits?.first_name,
        patronymic: traits?.middle_name,
        phone: formatMindboxPhone(traits?.phone),
        surname: traits?.last_name,
      },
    },
    customer: { ids: { clientID: user?.sub } },
  });
}

/** The user may have left the code's screen during the check; what lies on top then, even the tabs, must stay. */
function followVerification(name: 'SuccessfulSignUp' | 'ChangePassword', params?: object): void {
  const open = getCurrentRoute()?.name === 'PhoneVerification' ? StackActions.replace : StackActions.push;
  navigationRef.dispatch(open(name, params));
}

/** Finishes any sign-in once its authorization code is known. Fails when the code cannot be exchanged. */
export function useHandleLogin({ isForgotPassword = false, isRegistration = false }: LoginOptions = {}) {
  const client = useQueryClient();
  const { handleChangeAuth, loadUserData, setIsPinAuth } = useAuth();

  const openFirstScreen = () => {
    if (isRegistration) {
      followVerification('SuccessfulSignUp');
    } else if (isForgotPassword) {
      followVerification('ChangePassword', { isLogin: true });
    } else if (checkIsPinAuthValid()) {
      setIsPinAuth(true);
      navigateTo('Tabs', { screen: 'News' });
    } else {
      block('lock');
      navigateTo('Lock');
    }
    unblock('sign-in');
  };

  return async (grant: { code: string; state: string }, signal?: AbortSignal): Promise<void> => {
    const { token } = await getAccessTokenAndSave(grant, signal);
    clearServerData(client);
    handleChangeAuth(true);
    const user = loadUserData(token);
    const event = loginEvents.get(getCurrentRoute()?.name ?? '');
    if (event) void trackAnalyticsEvent(event);
    reportToMarketing(user);
    // What the new user is to be asked, such as the consent, must not get under the first screen.
    block('sign-in');
    setTimeout(openFirstScreen, FIRST_SCREEN_DELAY);
    void sendFcmToken();
  };
}

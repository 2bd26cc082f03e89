import type { DataPolicyTypeEnum } from '@/api/users/enumerations';
import type { RootRouteName } from '@/navigation/routeParams';

export type AuthRouteParams = {
  Onboarding: { isStartup?: boolean } | undefined;
  Lock: undefined;
  Welcome: undefined;
  PolicyConfirmation:
    | {
        /** Asks for this one type, which the user may also leave alone. */
        filterType?: DataPolicyTypeEnum;
        /** Must be accepted; the required types by default. */
        filters?: DataPolicyTypeEnum[];
        /** Takes the place of the screen once all is accepted; by default the screen below comes back. */
        screenAfterFinished?: RootRouteName;
        paramsAfterFinished?: object;
      }
    | undefined;
  Privacy: undefined;
  PostRulesModal: undefined;
  Conditions: undefined;
  ChangePassword: { isLogin?: boolean } | undefined;
  LockEdit: undefined;
  /** The server has ended the session: the screen says so. */
  LoginByPhone: { params?: { isSessionEnded?: boolean } } | undefined;
  LoginByDealer: undefined;
  SignUp: undefined;
  SuccessfulSignUp: undefined;
  RecoverAccess: undefined;
  PhoneVerification:
    | { type: 'login' | 'recover-access'; userId: string; isRegistration: boolean }
    /** The new number. */
    | { type: 'phone-change'; phone: string };
  /** The screen is opened once the user is signed out; it finds its parameters under `params`. */
  Logout: { returnScreen?: RootRouteName; returnParams?: object } | undefined;
};

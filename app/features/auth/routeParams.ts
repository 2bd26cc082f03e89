import type { DataPolicyTypeEnum } from '@/api/users/enumerations';
import type { RootRouteName } from '@/navigation/routeParams';

export type AuthRouteParams = {
  Onboarding: { isStartup?: boolean } | undefined;
  Lock: undefined;
  Welcome: undefined;
  PolicyConfirmation:
    | {
        /** A single, optional type. */
        filterType?: DataPolicyTypeEnum;
        /** Mandatory types, by default all required ones. */
        filters?: DataPolicyTypeEnum[];
        /** Replaces this screen when everything is accepted. By default, the app goes back. */
        screenAfterFinished?: RootRouteName;
        paramsAfterFinished?: object;
      }
    | undefined;
  Privacy: undefined;
  PostRulesModal: undefined;
  Conditions: undefined;
  ChangePassword: { isLogin?: boolean } | undefined;
  LockEdit: undefined;
  /** `isSessionEnded`: the screen explains that the server has ended the session. */
  LoginByPhone: { params?: { isSessionEnded?: boolean } } | undefined;
  LoginByDealer: undefined;
  SignUp: undefined;
  SuccessfulSignUp: undefined;
  RecoverAccess: undefined;
  PhoneVerification:
    | { type: 'login' | 'recover-access'; userId: string; isRegistration: boolean }
    /** `phone`: the new number. */
    | { type: 'phone-change'; phone: string };
  /** `returnScreen` is opened after the sign-out and receives `returnParams` as `params`. */
  Logout: { returnScreen?: RootRouteName; returnParams?: object } | undefined;
};

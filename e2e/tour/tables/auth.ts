/*
 * Tells the tour how to open the screens for signing in, locking and accepting policies, and what
 * to wait for on them. `TourTable` takes its keys and params from `AuthRouteParams`, so a route
 * added there needs an entry here.
 */
import type { AuthRouteParams } from '@/features/auth/routeParams';
import { OWNER_ID } from '@sandbox/data/users';

import type { TourTable } from '../stop';

/**
 * `Welcome` matches just the name at the end, which leaves the greeting free. `Logout` is
 * recognised by the screen it returns to.
 */
export const authTour: TourTable<AuthRouteParams> = {
  Onboarding: { user: 'guest', shows: { testId: 'ONBOARDING_SCREEN' } },
  Lock: { shows: { testId: 'PIN_INPUT' }, backButton: 'none' },
  Welcome: { shows: /,\sВера$/, isTransient: true, backButton: 'none' },
  PolicyConfirmation: {
    params: { filterType: 'shop' },
    // Runs before the app starts, and deletes the policy of the same type that `filterType` asks
    // for.
    prepare: ({ request }) => request('/users/v1/data-policy/policy-shop', undefined, 'DELETE'),
    shows: (texts) => texts.policy.type.shop,
  },
  Privacy: { shows: (texts) => texts.profile.privacy },
  PostRulesModal: { shows: /модерац/i },
  Conditions: { shows: 'Пользовательское соглашение' },
  ChangePassword: { shows: { testId: 'CHANGE_PASSWORD' } },
  LockEdit: { shows: { testId: 'PIN_INPUT' } },
  LoginByPhone: { user: 'guest', shows: { testId: 'LOGIN_BY_PHONE' } },
  LoginByDealer: { user: 'guest', shows: { testId: 'LOGIN_BY_DEALER' } },
  SignUp: { user: 'guest', shows: { testId: 'SIGN_UP' } },
  SuccessfulSignUp: { shows: { testId: 'SUCCESSFUL_SIGN_UP' }, backButton: 'none' },
  RecoverAccess: { user: 'guest', shows: { testId: 'RECOVER_ACCESS' } },
  PhoneVerification: {
    user: 'guest',
    params: { type: 'recover-access', userId: OWNER_ID, isRegistration: false },
    shows: (texts) => texts.auth.recoverAccess.codeSentTo,
  },
  Logout: { params: { returnScreen: 'LoginByPhone' }, shows: { testId: 'LOGIN_BY_PHONE' }, isIsolated: true },
};

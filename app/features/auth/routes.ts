/*
 * Maps each authentication route to its screen and navigation options. `Lock`, `Welcome` and
 * `Logout` are imported directly and are therefore loaded together with this table; the other
 * screens are imported dynamically through `lazyScreen`. The same three screens turn off the back
 * gesture, so a swipe cannot leave them. Only `ChangePassword` and `LockEdit` are marked with
 * `needsAccount`; the remaining routes include those for signing in and recovering access.
 */
import { lazyScreen } from '@/navigation/lazyScreen';
import type { RouteTable } from '@/navigation/routeTable';

import type { AuthRouteParams } from './routeParams';
import { Lock } from './screens/Lock';
import { Logout } from './screens/Logout';
import { Welcome } from './screens/Welcome';

/**
 * The keys must match the names in `AuthRouteParams`. The string after each dynamic import names
 * the screen within that module, which matters for `PostRulesModal` and `Conditions`: both come
 * from `LegalText` and differ only in this name.
 */
export const authRoutes: RouteTable<AuthRouteParams> = {
  Onboarding: { screen: lazyScreen(() => import('./screens/Onboarding'), 'Onboarding') },
  // No animation: during it, the screen below could be read and tapped.
  Lock: { screen: Lock, options: { gestureEnabled: false, animation: 'none' } },
  Welcome: { screen: Welcome, options: { gestureEnabled: false } },
  PolicyConfirmation: {
    screen: lazyScreen(() => import('./screens/PolicyConfirmation'), 'PolicyConfirmation'),
  },
  Privacy: { screen: lazyScreen(() => import('./screens/Privacy'), 'Privacy'), isModal: true },
  PostRulesModal: {
    screen: lazyScreen(() => import('./screens/LegalText'), 'PostRulesModal'),
    isModal: true,
  },
  Conditions: {
    screen: lazyScreen(() => import('./screens/LegalText'), 'Conditions'),
    isModal: true,
  },
  ChangePassword: {
    screen: lazyScreen(() => import('./screens/ChangePassword'), 'ChangePassword'),
    isModal: true,
    needsAccount: true,
  },
  LockEdit: {
    screen: lazyScreen(() => import('./screens/LockEdit'), 'LockEdit'),
    needsAccount: true,
  },
  LoginByPhone: { screen: lazyScreen(() => import('./screens/LoginByPhone'), 'LoginByPhone') },
  LoginByDealer: { screen: lazyScreen(() => import('./screens/LoginByDealer'), 'LoginByDealer') },
  SignUp: { screen: lazyScreen(() => import('./screens/SignUp'), 'SignUp') },
  SuccessfulSignUp: {
    screen: lazyScreen(() => import('./screens/SuccessfulSignUp'), 'SuccessfulSignUp'),
  },
  RecoverAccess: { screen: lazyScreen(() => import('./screens/RecoverAccess'), 'RecoverAccess') },
  PhoneVerification: {
    screen: lazyScreen(() => import('./screens/PhoneVerification'), 'PhoneVerification'),
  },
  Logout: { screen: Logout, options: { gestureEnabled: false } },
};

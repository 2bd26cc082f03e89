import { lazyScreen } from '@/navigation/lazyScreen';
import type { RouteTable } from '@/navigation/routeTable';

import type { AuthRouteParams } from './routeParams';
import { Lock } from './screens/Lock';
import { Logout } from './screens/Logout';
import { Welcome } from './screens/Welcome';

export const authRoutes: RouteTable<AuthRouteParams> = {
  Onboarding: { screen: lazyScreen(async () => (await import('./screens/Onboarding')).Onboarding) },
  // While it slid in, the screen below could be read and pressed.
  Lock: { screen: Lock, options: { gestureEnabled: false, animation: 'none' } },
  Welcome: { screen: Welcome, options: { gestureEnabled: false } },
  PolicyConfirmation: {
    screen: lazyScreen(async () => (await import('./screens/PolicyConfirmation')).PolicyConfirmation),
  },
  Privacy: { screen: lazyScreen(async () => (await import('./screens/Privacy')).Privacy), isModal: true },
  PostRulesModal: {
    screen: lazyScreen(async () => (await import('./screens/LegalText')).PostRulesModal),
    isModal: true,
  },
  Conditions: {
    screen: lazyScreen(async () => (await import('./screens/LegalText')).Conditions),
    isModal: true,
  },
  ChangePassword: {
    screen: lazyScreen(async () => (await import('./screens/ChangePassword')).ChangePassword),
    isModal: true,
    needsAccount: true,
  },
  LockEdit: {
    screen: lazyScreen(async () => (await import('./screens/LockEdit')).LockEdit),
    needsAccount: true,
  },
  LoginByPhone: { screen: lazyScreen(async () => (await import('./screens/LoginByPhone')).LoginByPhone) },
  LoginByDealer: { screen: lazyScreen(async () => (await import('./screens/LoginByDealer')).LoginByDealer) },
  SignUp: { screen: lazyScreen(async () => (await import('./screens/SignUp')).SignUp) },
  SuccessfulSignUp: {
    screen: lazyScreen(async () => (await import('./screens/SuccessfulSignUp')).SuccessfulSignUp),
  },
  RecoverAccess: { screen: lazyScreen(async () => (await import('./screens/RecoverAccess')).RecoverAccess) },
  PhoneVerification: {
    screen: lazyScreen(async () => (await import('./screens/PhoneVerification')).PhoneVerification),
  },
  Logout: { screen: Logout, options: { gestureEnabled: false } },
};

import { CommonActions } from '@react-navigation/native';

import { getCurrentRoute, navigationRef } from '@/navigation/navigationRef';
import type { RootRouteName } from '@/navigation/routeParams';

/** The start-up, the tabs and the sign-in screens. The next user may already be on them. */
const PUBLIC_ROUTES: ReadonlySet<string> = new Set<RootRouteName>([
  'Bootstrap',
  'Tabs',
  'Lock',
  'NoInternet',
  'Onboarding',
  'LoginByPhone',
  'LoginByDealer',
  'SignUp',
  'RecoverAccess',
  'PhoneVerification',
]);

/**
 * Closes the screens of a user who has signed out: they contain what the user typed and would go on requesting data
 * about their cars.
 */
export function closeUsersScreens(): void {
  const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  // "Logout" opens the tabs itself when it ends.
  if (!state || getCurrentRoute()?.name === 'Logout') return;
  const routes = state.routes.filter(({ name }) => PUBLIC_ROUTES.has(name));
  if (routes.length === state.routes.length) return;
  navigationRef.dispatch(
    routes.length > 0
      ? CommonActions.reset({ ...state, routes, index: routes.length - 1 })
      : CommonActions.reset({ routes: [{ name: 'Tabs' }] }),
  );
}

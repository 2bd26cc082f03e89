import { CommonActions } from '@react-navigation/native';

import { getCurrentRoute, navigationRef } from '@/navigation/navigationRef';
import type { RootRouteName } from '@/navigation/routeParams';

/** The app's frame and the ways in, on which the next user may be by now. */
const NOBODYS_ROUTES: ReadonlySet<string> = new Set<RootRouteName>([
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

/** For a user who has left. Their screens hold what they have typed, and would go on asking about their cars. */
export function closeUsersScreens(): void {
  const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  // That screen ends on the tabs by itself.
  if (!state || getCurrentRoute()?.name === 'Logout') return;
  const routes = state.routes.filter(({ name }) => NOBODYS_ROUTES.has(name));
  if (routes.length === state.routes.length) return;
  navigationRef.dispatch(
    routes.length > 0
      ? CommonActions.reset({ ...state, routes, index: routes.length - 1 })
      : CommonActions.reset({ routes: [{ name: 'Tabs' }] }),
  );
}

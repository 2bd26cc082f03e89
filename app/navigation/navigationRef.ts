import { createNavigationContainerRef } from '@react-navigation/native';

import type { RootRouteName, RootRouteParams, TabRouteName } from './routeParams';

/** The app's only navigation container, for code outside of screens. */
export const navigationRef = createNavigationContainerRef<RootRouteParams>();

export type NavigateArguments<Name extends RootRouteName> = undefined extends RootRouteParams[Name]
  ? [name: Name, params?: RootRouteParams[Name]]
  : [name: Name, params: RootRouteParams[Name]];

/**
 * Opens a route from code outside of screens; does nothing before the container is ready. "Tabs" returns to the
 * existing tabs and never opens a second copy.
 */
export function navigateTo<Name extends RootRouteName>(...[name, params]: NavigateArguments<Name>): void {
  if (!navigationRef.isReady()) return;
  const navigate = navigationRef.navigate as (name: string, params?: object, options?: object) => void;
  navigate(name, params, { pop: name === 'Tabs' });
}

export function getCurrentRoute() {
  return navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;
}

/** In the order of the tab bar. */
export const tabScreens: readonly TabRouteName[] = ['News', 'Community', 'Garage', 'Shop', 'Profile'];

export function isTabScreen(name: string): name is TabRouteName {
  return (tabScreens as readonly string[]).includes(name);
}

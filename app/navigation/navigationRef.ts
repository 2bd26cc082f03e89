import { createNavigationContainerRef } from '@react-navigation/native';

import type { RootRouteName, RootRouteParams, TabRouteName } from './routeParams';

/** The app's one navigation container, for code that runs outside screens. */
export const navigationRef = createNavigationContainerRef<RootRouteParams>();

export type NavigateArguments<Name extends RootRouteName> = undefined extends RootRouteParams[Name]
  ? [name: Name, params?: RootRouteParams[Name]]
  : [name: Name, params: RootRouteParams[Name]];

/**
 * Opens a route from outside screens; does nothing before the container stands.
 * Going to "Tabs" returns to the tabs that lie below, never opens a second set.
 */
export function navigateTo<Name extends RootRouteName>(...[name, params]: NavigateArguments<Name>): void {
  if (!navigationRef.isReady()) return;
  const navigate = navigationRef.navigate as (name: string, params?: object, options?: object) => void;
  navigate(name, params, { pop: name === 'Tabs' });
}

export function getCurrentRoute() {
  return navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;
}

/** The tabs in the order in which they are drawn. */
export const tabScreens: readonly TabRouteName[] = ['News', 'Community', 'Garage', 'Shop', 'Profile'];

export function isTabScreen(name: string): name is TabRouteName {
  return (tabScreens as readonly string[]).includes(name);
}

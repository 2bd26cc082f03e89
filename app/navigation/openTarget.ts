import { StackActions } from '@react-navigation/native';

import { getCurrentRoute, type NavigateArguments, navigateTo, navigationRef } from './navigationRef';
import type { RootRouteName } from './routeParams';

/** Compared as strings: ids are strings in a link and may be numbers elsewhere. */
function isAbout(shown: Record<string, unknown>, wanted: object = {}): boolean {
  return Object.entries(wanted).every(
    ([key, value]) => value === undefined || String(value) === String(shown[key]),
  );
}

/** Whether the focused screen is this route with these parameters. */
export function isTargetShown(name: RootRouteName, params?: object): boolean {
  const top = getCurrentRoute();
  return top?.name === name && isAbout({ ...top.params }, params);
}

/**
 * Opens the screen for a link, a push or a toast. `navigateTo` would pass the new parameters to a focused screen of
 * the same route, which keeps what was typed for the previous ones: a booking would then be for another car. So this
 * opens a new screen, unless the focused one already shows the target.
 */
export function openTarget<Name extends RootRouteName>(...target: NavigateArguments<Name>): void {
  const [name, params] = target;
  if (getCurrentRoute()?.name !== name) navigateTo<Name>(...target);
  else if (!isTargetShown(name, params)) navigationRef.dispatch(StackActions.push(name, params));
}

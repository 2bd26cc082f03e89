import { StackActions } from '@react-navigation/native';

import { getCurrentRoute, type NavigateArguments, navigateTo, navigationRef } from './navigationRef';
import type { RootRouteName } from './routeParams';

/** Ids are texts in a link and may be numbers elsewhere. */
function isAbout(shown: Record<string, unknown>, wanted: object = {}): boolean {
  return Object.entries(wanted).every(
    ([key, value]) => value === undefined || String(value) === String(shown[key]),
  );
}

/** Whether the screen in front already shows the route with these parameters. */
export function isTargetShown(name: RootRouteName, params?: object): boolean {
  const top = getCurrentRoute();
  return top?.name === name && isAbout({ ...top.params }, params);
}

/**
 * Opens what a link, a push or a toast is about. Were its route on top already, `navigateTo` would hand the new
 * parameters to that screen, which keeps what was chosen and typed for the former ones: a booking for another car.
 * So another thing gets a screen of its own, and one that is shown stays as it is.
 */
export function openTarget<Name extends RootRouteName>(...target: NavigateArguments<Name>): void {
  const [name, params] = target;
  if (getCurrentRoute()?.name !== name) navigateTo<Name>(...target);
  else if (!isTargetShown(name, params)) navigationRef.dispatch(StackActions.push(name, params));
}

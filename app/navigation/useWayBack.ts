import { CommonActions, StackActions, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useMemo, useRef } from 'react';

import { isTabScreen } from './navigationRef';
import type { AppRouteName, AppRouteParams } from './routeParams';
import { useAppNavigation } from './useAppNavigation';

type Params<Name extends AppRouteName> = NonNullable<AppRouteParams[Name]>;

/** A screen that is returned to keeps its parameters, but one that is not below is opened with these alone. */
type ReturnArguments<Name extends AppRouteName> = [name: Name, result?: Partial<Params<Name>>];

/**
 * The ways to leave a screen, safe after a wait and for two presses. They move the stack only while the screen is
 * on top: under the lock or another screen they wait until it is, and once it has been closed they do nothing.
 */
export function useWayBack() {
  const navigation = useAppNavigation();
  const waiting = useRef<() => void>(undefined);

  useEffect(
    () =>
      navigation.addListener('focus', () => {
        const leave = waiting.current;
        waiting.current = undefined;
        leave?.();
      }),
    [navigation],
  );

  return useMemo(() => {
    const whenOnTop = (leave: () => void) => {
      if (navigation.isFocused()) leave();
      else waiting.current = leave;
    };

    const popTo = (name: AppRouteName, result?: object) =>
      navigation.dispatch(
        isTabScreen(name)
          ? StackActions.popTo('Tabs', { screen: name, params: result, merge: true })
          : StackActions.popTo(name, result, { merge: true }),
      );

    return {
      close: () => whenOnTop(() => navigation.goBack()),
      /**
       * Goes back to the nearest screen or the tab of that name and lays the result over its parameters. Where
       * none lies below, it takes this screen's place: there is never a second copy.
       */
      returnTo: <Name extends AppRouteName>(...[name, result]: ReturnArguments<Name>) =>
        whenOnTop(() => popTo(name, result)),
      /** For any other move after a wait, like a `replace`. */
      whenOnTop,
    };
  }, [navigation]);
}

/**
 * Takes a result of `returnTo` out of the screen's parameters and hands it over once, so that the same pick can
 * come again. `name` is the screen's own route and serves the types. The result waits in the parameters until the
 * screen `canTake` it.
 */
export function useRouteResult<Name extends AppRouteName, Key extends keyof Params<Name>>(
  _name: Name,
  key: Key,
  onResult: (result: Exclude<Params<Name>[Key], undefined>) => unknown,
  canTake = true,
): void {
  const navigation = useAppNavigation();
  const result = (useRoute().params as Params<Name> | undefined)?.[key];
  const take = useEffectEvent(() => {
    if (result === undefined || !canTake) return;
    navigation.dispatch(CommonActions.setParams({ [key]: undefined }));
    onResult(result as Exclude<Params<Name>[Key], undefined>);
  });
  useEffect(() => take(), [result, canTake]);
}

import { CommonActions, StackActions, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useMemo, useRef } from 'react';

import { isTabScreen } from './navigationRef';
import type { AppRouteName, AppRouteParams } from './routeParams';
import { useAppNavigation } from './useAppNavigation';

type Params<Name extends AppRouteName> = NonNullable<AppRouteParams[Name]>;

/** An existing screen keeps its other parameters. A new one gets only these. */
type ReturnArguments<Name extends AppRouteName> = [name: Name, result?: Partial<Params<Name>>];

/**
 * Leaves the screen safely after an `await` or on a double tap: navigates only while the screen is focused. Under the
 * lock or another screen it waits for the focus; after the screen was closed it does nothing.
 */
export function useSafeNavigation() {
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
    const whenFocused = (leave: () => void) => {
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
      close: () => whenFocused(() => navigation.goBack()),
      /**
       * Goes back to the nearest screen (or the tab) of that name and merges the result into its parameters. If there
       * is none, it replaces the current screen, so there is never a second copy.
       */
      returnTo: <Name extends AppRouteName>(...[name, result]: ReturnArguments<Name>) =>
        whenFocused(() => popTo(name, result)),
      /** For other navigation after an `await`, like `replace`. */
      whenFocused,
    };
  }, [navigation]);
}

/**
 * Reports a result of `returnTo` once and removes it from the screen's parameters, so that the same choice can be
 * reported again. `name` must be the screen's own route; it only provides the type. While `canTake` is false the
 * result stays in the parameters.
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

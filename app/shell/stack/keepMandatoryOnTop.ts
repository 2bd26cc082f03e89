import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';

import { getBlocker, isCover, type StackRoute } from './screenBlockers';

const isMandatoryCovered = ({ routes }: { routes: readonly StackRoute[] }) =>
  !isCover(routes.at(-1)!.name) && routes.slice(0, -1).some(getBlocker);

/**
 * The screens under the lock, a sign-out or policies that must be accepted live on, and a late response or timer of
 * theirs may open another one, which would be free to use. The stack ignores such a move. Against their removal all
 * three defend themselves.
 */
export function keepMandatoryOnTop<State extends NavigationState, Action extends NavigationAction>(
  router: Router<State, Action>,
): Pick<Router<State, Action>, 'getStateForAction'> {
  return {
    getStateForAction: (state, action, options) => {
      const next = router.getStateForAction(state, action, options);
      return next && isMandatoryCovered(next) ? state : next;
    },
  };
}

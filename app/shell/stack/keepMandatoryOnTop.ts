import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';

import { getBlocker, isCover, type StackRoute } from './screenBlockers';

const isMandatoryCovered = ({ routes }: { routes: readonly StackRoute[] }) =>
  !isCover(routes.at(-1)!.name) && routes.slice(0, -1).some(getBlocker);

/**
 * Ignores navigation that would open a screen over the lock, a sign-out or policies that must be accepted. The
 * screens below stay mounted, and a late response or timer there may navigate. The three screens themselves prevent
 * being closed.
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

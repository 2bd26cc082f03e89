import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';

import { isConsentMandatory } from '@/features/auth/isConsentMandatory';

export const screensAboveLock: readonly string[] = ['Lock', 'Welcome', 'Logout'];

type Route = { name: string; params?: object };

const isMandatory = ({ name, params }: Route) =>
  screensAboveLock.includes(name) || (name === 'PolicyConfirmation' && isConsentMandatory(params));

const isMandatoryCovered = ({ routes }: { routes: readonly Route[] }) =>
  !screensAboveLock.includes(routes.at(-1)!.name) && routes.slice(0, -1).some(isMandatory);

/**
 * The screens under the lock, a sign-out or policies that must be accepted live on, and a late answer or timer of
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

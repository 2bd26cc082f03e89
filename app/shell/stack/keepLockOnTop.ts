import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';

const lockScreens = ['Lock', 'Welcome'];
export const screensAboveLock: readonly string[] = [...lockScreens, 'Logout'];

type Stack = { routes: readonly { name: string }[] };

const isLockCovered = ({ routes }: Stack) =>
  routes.some(({ name }) => lockScreens.includes(name)) && !screensAboveLock.includes(routes.at(-1)!.name);

/**
 * The screens under the lock live on, and a late answer or timer of theirs may open another one, which would be
 * free to use without the PIN. The stack ignores such a move. Against its removal the lock defends itself.
 */
export function keepLockOnTop<State extends NavigationState, Action extends NavigationAction>(
  router: Router<State, Action>,
): Pick<Router<State, Action>, 'getStateForAction'> {
  return {
    getStateForAction: (state, action, options) => {
      const next = router.getStateForAction(state, action, options);
      return next && isLockCovered(next) ? state : next;
    },
  };
}

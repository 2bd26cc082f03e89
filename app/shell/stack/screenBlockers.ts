import { isConsentMandatory } from '@/features/auth/isConsentMandatory';
import type { AuthRouteParams } from '@/features/auth/routeParams';
import { block, type Blocker, unblock } from '@/platform/uiBlockers';

export type StackRoute = { name: string; params?: object };

/** Screens that cover the app. Only another cover may open above them. */
const COVERS = new Map<string, Blocker>([
  ['Bootstrap', 'start'],
  ['Lock', 'lock'],
  ['Welcome', 'lock'],
  ['Logout', 'sign-out'],
]);

export const isCover = (name: string): boolean => COVERS.has(name);

export const getBlocker = ({ name, params }: StackRoute): Blocker | undefined =>
  name === 'PolicyConfirmation' && isConsentMandatory(params) ? 'policies' : COVERS.get(name);

const isAfterRecovery = (params: AuthRouteParams['ChangePassword']) => !!params?.isLogin;

/** What follows a sign-up or a recovery, until the user creates a PIN. These screens may open others above them. */
const isSetUp = ({ name, params }: StackRoute): boolean =>
  name === 'SuccessfulSignUp' || (name === 'ChangePassword' && isAfterRecovery(params));

let present = new Set<Blocker>();

/**
 * Blocks the app while such a screen is on the stack, however it was opened or closed. A blocker that was added
 * before its screen opened stays.
 */
export function updateScreenBlockers(routes: readonly StackRoute[] = []): void {
  const previous = present;
  present = new Set(routes.map(getBlocker).filter((blocker) => blocker !== undefined));
  if (routes.some(isSetUp)) present.add('set-up');
  present.forEach(block);
  previous.forEach((blocker) => present.has(blocker) || unblock(blocker));
}

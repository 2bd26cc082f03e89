import { isConsentMandatory } from '@/features/auth/isConsentMandatory';
import { block, type Blocker, unblock } from '@/platform/uiBlockers';

export type StackRoute = { name: string; params?: object };

/** Screens that cover the app. Only another one of them may open on top. */
const COVERS = new Map<string, Blocker>([
  ['Bootstrap', 'start'],
  ['Lock', 'lock'],
  ['Welcome', 'lock'],
  ['Logout', 'sign-out'],
]);

export const isCover = (name: string): boolean => COVERS.has(name);

export const getBlocker = ({ name, params }: StackRoute): Blocker | undefined =>
  name === 'PolicyConfirmation' && isConsentMandatory(params) ? 'policies' : COVERS.get(name);

let present = new Set<Blocker>();

/**
 * Blocks for as long as such a screen is on the stack, however it gets there and leaves. A reason that was added before
 * its screen has opened stays.
 */
export function updateScreenBlockers(routes: readonly StackRoute[] = []): void {
  const previous = present;
  present = new Set(routes.map(getBlocker).filter((blocker) => blocker !== undefined));
  present.forEach(block);
  previous.forEach((blocker) => present.has(blocker) || unblock(blocker));
}

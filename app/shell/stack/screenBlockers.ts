import { isConsentMandatory } from '@/features/auth/isConsentMandatory';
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

let present = new Set<Blocker>();

/**
 * Blocks the app while such a screen is on the stack, however it was opened or closed. A blocker that was added
 * before its screen opened stays.
 */
export function updateScreenBlockers(routes: readonly StackRoute[] = []): void {
  const previous = present;
  present = new Set(routes.map(getBlocker).filter((blocker) => blocker !== undefined));
  present.forEach(block);
  previous.forEach((blocker) => present.has(blocker) || unblock(blocker));
}

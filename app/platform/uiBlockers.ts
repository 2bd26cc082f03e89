/**
 * Why the screens cannot be used right now. Several reasons can hold at once: the app may lock during a sign-in or over
 * policies that are not accepted yet. Links and pushes, overlays and toasts all wait according to these.
 */
export type Blocker = 'start' | 'sign-in' | 'lock' | 'sign-out' | 'policies';

const blockers = new Set<Blocker>();
const listeners = new Set<() => void>();

/** By any of these; without arguments, by anything. */
export const isBlocked = (...by: Blocker[]): boolean =>
  by.length > 0 ? by.some((blocker) => blockers.has(blocker)) : blockers.size > 0;

export function watchBlockers(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

export function block(by: Blocker): void {
  if (blockers.has(by)) return;
  blockers.add(by);
  listeners.forEach((listener) => listener());
}

export function unblock(...by: Blocker[]): void {
  if (!isBlocked(...by)) return;
  by.forEach((blocker) => blockers.delete(blocker));
  listeners.forEach((listener) => listener());
}

/** Resolves once none of these blocks the screens. */
export const whenUnblocked = (...by: Blocker[]): Promise<void> =>
  new Promise((resolve) => {
    const check = () => {
      if (isBlocked(...by)) return;
      stop();
      resolve();
    };
    const stop = watchBlockers(check);
    check();
  });

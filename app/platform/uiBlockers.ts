import { useSyncExternalStore } from 'react';

/**
 * Reasons why the screens cannot be used now. There can be several: the app may lock during a sign-in, or
 * while policies are not accepted. Links and pushes wait for all of them, overlays for the lock, toasts for
 * the start and the lock. 'set-up': the user has signed up or recovered the account, but has no PIN yet.
 */
export type Blocker = 'start' | 'sign-in' | 'set-up' | 'lock' | 'sign-out' | 'policies';

const blockers = new Set<Blocker>();
const listeners = new Set<() => void>();

/** Whether one of these blocks the screens. Without arguments, whether anything does. */
export const isBlocked = (...by: Blocker[]): boolean =>
  by.length > 0 ? by.some((blocker) => blockers.has(blocker)) : blockers.size > 0;

export function watchBlockers(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

export const useIsBlocked = (by: Blocker): boolean =>
  useSyncExternalStore(watchBlockers, () => isBlocked(by));

export function block(by: Blocker): void {
  blockers.add(by);
  listeners.forEach((listener) => listener());
}

export function unblock(by: Blocker): void {
  blockers.delete(by);
  listeners.forEach((listener) => listener());
}

/** Resolves when none of these blocks the screens. Without arguments, when nothing does. */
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

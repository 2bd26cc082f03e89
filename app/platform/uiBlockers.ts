import { useSyncExternalStore } from 'react';

/**
 * Why the screens cannot be used right now. Several reasons can hold at once: the app may lock during a sign-in or over
 * policies that are not accepted yet. Links and pushes wait for all of them, overlays for the lock, toasts for the start
 * and the lock.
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

/** Resolves once none of these blocks the screens; without arguments, once nothing does. */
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

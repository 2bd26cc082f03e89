import { storage } from '@/services/storage/storage';

let controller = new AbortController();

/**
 * Each sign-in and sign-out starts a new session with a new signal. The old signal is aborted only if a user was
 * signed in: the requests of a guest continue after the sign-in.
 */
export const getSessionSignal = (): AbortSignal => controller.signal;

/** Call it before the tokens change: they show whether a user was signed in. */
export function changeSession(): void {
  if (storage.getRefreshToken()) controller.abort();
  controller = new AbortController();
}

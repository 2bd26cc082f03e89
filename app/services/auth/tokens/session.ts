import { storage } from '@/services/storage/storage';

let controller = new AbortController();

/**
 * The signal of the present session; every sign-in and sign-out begins another one. It is aborted when its user leaves,
 * and never for a guest: who signs in goes on with what they have begun.
 */
export const getSessionSignal = (): AbortSignal => controller.signal;

/** Call it before the tokens change. */
export function changeSession(): void {
  if (storage.getRefreshToken()) controller.abort();
  controller = new AbortController();
}

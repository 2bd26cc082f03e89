import type { GenericAbortSignal } from 'axios';

import { getSessionSignal } from '@/services/auth/tokens/session';

import type { RequestStep } from '../createHttpInstance';

/** React Native has no `AbortSignal.any`. */
function combineSignals(signals: GenericAbortSignal[]): AbortSignal {
  const controller = new AbortController();
  signals.forEach((signal) => {
    if (signal.aborted) controller.abort();
    else signal.addEventListener?.('abort', () => controller.abort());
  });
  return controller.signal;
}

/**
 * Cancels requests of a user who has signed out: what follows a response would fill the next user's cache and stores,
 * or go on in their name. Comes before the steps that wait.
 */
export const bindToUser: RequestStep = (request) => {
  const session = getSessionSignal();
  request.signal = request.signal ? combineSignals([request.signal, session]) : session;
  return request;
};

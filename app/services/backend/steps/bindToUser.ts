import type { GenericAbortSignal } from 'axios';

import { getSessionSignal } from '@/services/auth/tokens/session';

import type { RequestStep } from '../createHttpInstance';

/** `AbortSignal.any` does not exist in React Native. */
function combineSignals(signals: GenericAbortSignal[]): AbortSignal {
  const controller = new AbortController();
  signals.forEach((signal) => {
    if (signal.aborted) controller.abort();
    else signal.addEventListener?.('abort', () => controller.abort());
  });
  return controller.signal;
}

/**
 * Sign-out: cancels the user's requests, because their responses would fill the cache and the stores of the
 * next user. Must run before interceptors that wait.
 */
export const bindToUser: RequestStep = (request) => {
  const session = getSessionSignal();
  request.signal = request.signal ? combineSignals([request.signal, session]) : session;
  return request;
};

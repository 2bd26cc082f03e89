import { getSessionSignal } from '@/services/auth/tokens/session';

import type { RequestStep } from '../createHttpInstance';

/**
 * Cancels requests of a user who has signed out: what follows an answer would fill the next user's cache and stores, or
 * go on in their name. Comes before the steps that wait.
 */
export const bindToUser: RequestStep = (request) => {
  request.signal ??= getSessionSignal();
  return request;
};

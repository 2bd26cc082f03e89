import { getAdapter } from 'axios';

import { FormerUserError } from '@/services/auth/tokens/FormerUserError';
import { watchDeparture } from '@/services/auth/tokens/watchSession';

import type { RequestStep } from '../createHttpInstance';

/**
 * A request belongs to the user who made it. Once they have signed out it is not sent any more, and its answer
 * turns into a failure: what follows an answer would fill the next user's cache and stores, or go on in their name.
 * Comes before the steps that wait.
 */
export const bindToUser: RequestStep = (request) => {
  const hasLeft = watchDeparture();
  const dropIfLeft = () => {
    if (hasLeft()) throw new FormerUserError();
  };
  const send = getAdapter(request.adapter);
  request.adapter = async (config) => {
    dropIfLeft();
    return send(config).finally(dropIfLeft);
  };
  return request;
};

import { AxiosError } from 'axios';

import { withTimeout } from '@/platform/withTimeout';

import type { RequestStep } from '../createHttpInstance';

export const REQUEST_TIMEOUT_MS = 60_000;
const UPLOAD_TIMEOUT_MS = 10 * 60_000;
/** Mutations are not sent later than this after the user's tap. */
export const PREPARATION_TIMEOUT_MS = 15_000;

/** Without a timeout, Android waits for ever on a broken connection, and may still send the request later. */
export const limitRequestTime: RequestStep = (request) => {
  request.timeout ||= request.data instanceof FormData ? UPLOAD_TIMEOUT_MS : REQUEST_TIMEOUT_MS;
  return request;
};

/**
 * For an interceptor that may wait for the network. If a mutation waits too long, it fails as a request
 * without a response: the engine must not start minutes after the tap, when the network is back.
 */
export const rejectLateMutations =
  (step: RequestStep): RequestStep =>
  async (request) => {
    if (request.method === 'get') return step(request);
    const askedAt = Date.now();
    const ready = await withTimeout(Promise.resolve(step(request)), PREPARATION_TIMEOUT_MS, 'Step').catch(
      () => null,
    );
    // Timers stop while the app is in the background, so compare the time too.
    if (ready && Date.now() - askedAt < PREPARATION_TIMEOUT_MS) return ready;
    throw new AxiosError('The request could not be sent in time', AxiosError.ETIMEDOUT, request);
  };

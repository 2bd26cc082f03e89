import { AxiosError } from 'axios';

import { withTimeout } from '@/platform/withTimeout';

import type { RequestStep } from '../createHttpInstance';

export const LONGEST_REQUEST = 60_000;
const LONGEST_UPLOAD = 10 * 60_000;
/** Mutations are not sent later than this after the user's tap. */
export const LATEST_DEPARTURE = 15_000;

/** Without a timeout, Android waits for ever on a broken connection, and may still send the request later. */
export const limitRequestTime: RequestStep = (request) => {
  request.timeout ||= request.data instanceof FormData ? LONGEST_UPLOAD : LONGEST_REQUEST;
  return request;
};

/**
 * For an interceptor that may wait for the network. If a mutation waits too long, it fails as a request
 * without a response: the engine must not start minutes after the tap, when the network is back.
 */
export const withoutLateChanges =
  (step: RequestStep): RequestStep =>
  async (request) => {
    if (request.method === 'get') return step(request);
    const askedAt = Date.now();
    const ready = await withTimeout(Promise.resolve(step(request)), LATEST_DEPARTURE, 'Step').catch(
      () => null,
    );
    // Timers stop while the app is in the background, so compare the time too.
    if (ready && Date.now() - askedAt < LATEST_DEPARTURE) return ready;
    throw new AxiosError('The request could not be sent in time', AxiosError.ETIMEDOUT, request);
  };

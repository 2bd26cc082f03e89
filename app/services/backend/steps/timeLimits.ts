import { AxiosError } from 'axios';

import { withTimeout } from '@/platform/withTimeout';

import type { RequestStep } from '../createHttpInstance';

export const LONGEST_REQUEST = 60_000;
const LONGEST_UPLOAD = 10 * 60_000;
/** So long after the press a change may still leave. */
export const LATEST_DEPARTURE = 15_000;

/** The phone would wait on a dead connection for ever, and go on trying to deliver what it has been given. */
export const limitRequestTime: RequestStep = (request) => {
  request.timeout ||= request.data instanceof FormData ? LONGEST_UPLOAD : LONGEST_REQUEST;
  return request;
};

/**
 * For a step that may wait for the network. A change that it holds up fails like one without an answer: an engine
 * must not start minutes after the press, when the network is back.
 */
export const withoutLateChanges =
  (step: RequestStep): RequestStep =>
  async (request) => {
    if (request.method === 'get') return step(request);
    const askedAt = Date.now();
    const ready = await withTimeout(Promise.resolve(step(request)), LATEST_DEPARTURE, 'Step').catch(
      () => null,
    );
    // Timers stand still while the app is in the background.
    if (ready && Date.now() - askedAt < LATEST_DEPARTURE) return ready;
    throw new AxiosError('The request could not leave in time', AxiosError.ETIMEDOUT, request);
  };

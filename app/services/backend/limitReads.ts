import { type AxiosAdapter, AxiosError, isAxiosError } from 'axios';

import { API_URL } from '@/services/config/environment';

/** Android runs five requests to one host at a time, browsers six: a service that hangs must leave some to others. */
const MAX_READS_PER_SERVICE = 3;

interface ServiceReads {
  running: number;
  waiting: { start: () => void; fail: (failure: AxiosError) => void }[];
}

const readsByService: Record<string, ServiceReads> = {};

/**
 * Returns "/users" for "https://api.example/users/v1/cars". Zelto counts as a service of its own: the telematics
 * service forwards its requests to other servers than those of Zavoz, and only one of the two may hang.
 */
const getService = (url = '') =>
  /^\/(telematics\/v1\/zelto|[^/]*)/.exec(url.slice(API_URL.length))?.[0] ?? '';

// ECONNABORTED is the HTTP client's default code for a timeout.
const isTimeout = (failure: unknown): failure is AxiosError =>
  isAxiosError(failure) && failure.code === AxiosError.ECONNABORTED;

/**
 * Queues the GET requests of a backend service beyond the first three. When one times out, those in the queue fail
 * with it: sent one after another, each would take as long.
 */
export const limitReads =
  (send: AxiosAdapter): AxiosAdapter =>
  async (request) => {
    if (request.method !== 'get') return send(request);

    const reads = (readsByService[getService(request.url)] ??= { running: 0, waiting: [] });
    if (reads.running < MAX_READS_PER_SERVICE) reads.running++;
    else await new Promise<void>((start, fail) => reads.waiting.push({ start, fail }));

    try {
      return await send(request);
    } catch (failure) {
      if (isTimeout(failure)) reads.waiting.splice(0).forEach(({ fail }) => fail(failure));
      throw failure;
    } finally {
      const next = reads.waiting.shift();
      if (next) next.start();
      else reads.running--;
    }
  };

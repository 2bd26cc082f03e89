import type { RequestStep } from '../createHttpInstance';

const LONGEST_READ = 60_000;

/**
 * The phone would wait on a dead connection for ever. Only reads are given up: an upload may take long, and a
 * change that is given up may still be made.
 */
export const limitReadingTime: RequestStep = (request) => {
  if (request.method === 'get') request.timeout ||= LONGEST_READ;
  return request;
};

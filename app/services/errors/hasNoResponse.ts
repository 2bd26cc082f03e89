/** Causes may go round in a circle. */
const MAX_DEPTH = 5;

/** A request got no answer at all: no network, a dead connection, a server that takes too long, or its user has left. */
export function hasNoResponse(failure: unknown, depth = 0): boolean {
  if (!(failure instanceof Error) || depth > MAX_DEPTH) return false;
  // By its mark: the logger asks before the HTTP client is loaded.
  if ('isAxiosError' in failure) return !('response' in failure && failure.response);
  return hasNoResponse(failure.cause, depth + 1);
}

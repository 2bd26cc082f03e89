/** Causes can be circular. */
const MAX_DEPTH = 5;

/** True if a request got no response: offline, a lost connection, a timeout, or aborted by a sign-out. */
export function hasNoResponse(failure: unknown, depth = 0): boolean {
  if (!(failure instanceof Error) || depth > MAX_DEPTH) return false;
  // Not axios' `isAxiosError()`: the logger calls this before axios is loaded.
  if ('isAxiosError' in failure) return !('response' in failure && failure.response);
  return hasNoResponse(failure.cause, depth + 1);
}

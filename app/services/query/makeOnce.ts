import { onlineManager } from '@tanstack/react-query';
import { isAxiosError, isCancel } from 'axios';

import { withTimeout } from '@/platform/withTimeout';
import { Refusal } from '@/services/errors/Refusal';
import { UnconfirmedRequestError } from '@/services/errors/UnconfirmedRequestError';

const FIND_TIMEOUT_MS = 10_000;
const SERVICE_UNAVAILABLE = 503;

function mayHaveArrived(failure: unknown, wasOnline: boolean): boolean {
  if (failure instanceof Refusal) return false;
  // A malformed response: the service has dealt with the request.
  if (!isAxiosError(failure)) return true;
  const status = failure.response?.status;
  // An error without `request` was thrown before anything was sent.
  return status ? status >= 500 && status !== SERVICE_UNAVAILABLE : wasOnline && !!failure.request;
}

/**
 * Sends the one request that must not be made twice: no uploads and no price check inside. After a failure, `find`
 * looks once for what the request has made. It may return only what an id or the time of creation proves to be that.
 * Without a response or a find, the error is an `UnconfirmedRequestError`.
 */
export async function makeOnce<Made>(
  make: () => Promise<Made>,
  find?: () => Promise<Made | undefined>,
): Promise<Made> {
  const wasOnline = onlineManager.isOnline();
  try {
    return await make();
  } catch (failure) {
    // The user has signed out: `find` would search the data of the next one.
    if (isCancel(failure)) throw failure;
    const made = find && (await withTimeout(find(), FIND_TIMEOUT_MS, 'Find').catch(() => undefined));
    if (made !== undefined) return made;
    throw mayHaveArrived(failure, wasOnline) ? new UnconfirmedRequestError(failure) : failure;
  }
}

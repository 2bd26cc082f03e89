import { onlineManager } from '@tanstack/react-query';
import { isAxiosError, isCancel } from 'axios';

import { withTimeout } from '@/platform/withTimeout';
import { Refusal } from '@/services/errors/Refusal';
import { UnconfirmedRequestError } from '@/services/errors/UnconfirmedRequestError';

const FIND_TIMEOUT_MS = 10_000;
const SERVICE_UNAVAILABLE = 503;

function mayHaveArrived(failure: unknown, wasOnline: boolean): boolean {
  if (failure instanceof Refusal) return false;
  // A malformed response: the service has received the request.
  if (!isAxiosError(failure)) return true;
  const status = failure.response?.status;
  // An error without `request` was thrown before anything was sent.
  return status ? status >= 500 && status !== SERVICE_UNAVAILABLE : wasOnline && !!failure.request;
}

/**
 * Sends a request that must not be sent twice, such as an order. `make` contains only this request, no uploads or price
 * checks. After a failure, `find` searches once for the created record, and may return it only if its id or creation
 * time proves that this request has created it. Rejects with `UnconfirmedRequestError` if the result is unknown.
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

import { onlineManager } from '@tanstack/react-query';
import { isAxiosError, isCancel } from 'axios';

import { withTimeout } from '@/platform/withTimeout';
import { isRefusal } from '@/services/errors/isRefusal';
import { isUnanswered } from '@/services/errors/isUnanswered';
import { LostAnswerError } from '@/services/errors/LostAnswerError';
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

interface Making<Made> {
  /** Looks for what an earlier request has made. Absent where nobody can ask, as for a guest. */
  find?: () => Promise<Made | null | undefined>;
  /** What must be done first, and may be done twice. */
  prepare?: () => Promise<unknown>;
  make: () => Promise<Made>;
}

/** For the callers that still look before they send. It goes with the last of them. */
async function makeAfterLook<Made>({ find, prepare, make }: Making<Made>) {
  const earlier = await find?.();
  if (earlier) return { made: earlier, isEarlier: true };
  await prepare?.();
  const couldLeave = onlineManager.isOnline();
  try {
    return { made: await make(), isEarlier: false };
  } catch (failure) {
    if (isRefusal(failure)) throw failure;
    if (!find) throw couldLeave || !isUnanswered(failure) ? new LostAnswerError(failure, false) : failure;
    const arrived = await find().catch(() => Promise.reject(new LostAnswerError(failure, true)));
    if (!arrived) throw failure;
    return { made: arrived, isEarlier: false };
  }
}

/**
 * Sends the one request that must not be made twice: no uploads and no price check inside. After a failure, `find`
 * looks once for what the request has made. It may return only what an id or the time of creation proves to be that.
 * Without a response or a find, the error is an `UnconfirmedRequestError`.
 */
export async function makeOnce<Made>(
  make: () => Promise<Made>,
  find?: () => Promise<Made | undefined>,
): Promise<Made>;
export async function makeOnce<Made>(making: Making<Made>): ReturnType<typeof makeAfterLook<Made>>;
export async function makeOnce<Made>(
  make: (() => Promise<Made>) | Making<Made>,
  find?: () => Promise<Made | undefined>,
): Promise<unknown> {
  if (typeof make !== 'function') return makeAfterLook(make);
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

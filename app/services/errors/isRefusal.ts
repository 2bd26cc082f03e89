import { isCancel } from 'axios';

import { getStatus } from './apiErrorBody';
import { Refusal } from './Refusal';

/** Request Timeout and Too Many Requests: the same request may succeed later. */
const RETRYABLE = [408, 429];

/** True if a retry cannot help: the service has rejected the request, or a sign-out has aborted it. */
export function isRefusal(failure: unknown): boolean {
  if (failure instanceof Refusal || isCancel(failure)) return true;
  const status = getStatus(failure) ?? 0;
  return status >= 400 && status < 500 && !RETRYABLE.includes(status);
}

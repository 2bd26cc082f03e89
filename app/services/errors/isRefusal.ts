import { isCancel } from 'axios';

import { getStatus } from './apiErrorBody';
import { Refusal } from './Refusal';

/** Request Timeout and Too Many Requests: the same request may succeed later. */
const RETRYABLE = [408, 429];

/** The request was not carried out and never will be: the service refused it, or its user has signed out. */
export function isRefusal(failure: unknown): boolean {
  if (failure instanceof Refusal || isCancel(failure)) return true;
  const status = getStatus(failure) ?? 0;
  return status >= 400 && status < 500 && !RETRYABLE.includes(status);
}

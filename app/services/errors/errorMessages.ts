import { type AxiosError, isAxiosError } from 'axios';

import { isRecord } from '@/services/utils/values';

import type { ErrorCodesEnum } from './ErrorCodesEnum';

/** Body of a refused request, as far as the services send it. */
export interface ApiErrorBody {
  message?: string | string[];
  code?: ErrorCodesEnum;
  /** The field that is taken, the seconds to wait, or the identity service's form errors. */
  error?: string | number | Record<string, unknown>;
}

/** True when a request failed, with or without an answer; only then is there an answer to look into. */
export function isHttpClientError(failure: unknown): failure is AxiosError<ApiErrorBody | undefined> {
  return isAxiosError(failure);
}

/** Too slow, and too many requests: the same one may be answered later. */
const passingStatuses = [408, 429];

/** The service has understood the request and says no, as it does not when it is down, busy or out of reach. */
export function isRefusal(failure: unknown): boolean {
  const status = (isHttpClientError(failure) && failure.response?.status) || 0;
  return Math.floor(status / 100) === 4 && !passingStatuses.includes(status);
}

const hasStatus = (failure: unknown, status: number): boolean =>
  isHttpClientError(failure) && failure.response?.status === status;

export const isNotFound = (failure: unknown): boolean => hasStatus(failure, 404);

/** Also the answer to a user whose access token could not be renewed just now, as requests leave without one. */
export const isUnauthorised = (failure: unknown): boolean => hasStatus(failure, 401);

/** What the service says about a refused request; nothing when it did not answer, or with a page of a proxy. */
export function getErrorBody(failure: unknown): ApiErrorBody | undefined {
  const body: unknown = isHttpClientError(failure) ? failure.response?.data : undefined;
  return isRecord(body) ? body : undefined;
}

const messageOf = (failure: unknown): string => {
  if (failure instanceof Error) return failure.message;
  return typeof failure === 'string' ? failure : '';
};

/** The backend's own words about a refused request, if it has any. */
export const getRefusalText = (failure: unknown): string | undefined =>
  [getErrorBody(failure)?.message]
    .flat()
    .filter((line) => typeof line === 'string')
    .join('\n') || undefined;

/** What the backend says about a failed request, else the failure's own message. */
export const extractErrorMessage = (failure: unknown): string =>
  getRefusalText(failure) ?? messageOf(failure);

/**
 * What the identity service says in the body of its answer; "" when it says nothing. Also takes a
 * failure's own message, which comes back as it is.
 */
export function extractIdpError(value: unknown): string {
  if (!value) return '';
  if (!isRecord(value)) return Array.isArray(value) ? value.join('\n') : String(value);
  const inner = Array.isArray(value.error) ? '' : extractIdpError(value.error);
  if (inner) return inner;
  if (typeof value.message === 'string') return value.message;
  return Object.values(value)
    .filter((field) => Array.isArray(field))
    .map((items) => items.join('\n'))
    .join('\n');
}

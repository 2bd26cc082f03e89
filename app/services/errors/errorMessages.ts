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

export const getStatus = (failure: unknown): number | undefined =>
  isHttpClientError(failure) ? failure.response?.status : undefined;

/** What the service says about a refused request; nothing when it did not answer, or with a page of a proxy. */
export function getErrorBody(failure: unknown): ApiErrorBody | undefined {
  const body: unknown = isHttpClientError(failure) ? failure.response?.data : undefined;
  return isRecord(body) ? body : undefined;
}

const messageOf = (failure: unknown): string => {
  if (failure instanceof Error) return failure.message;
  return typeof failure === 'string' ? failure : '';
};

/** The backend's own message about a failed request, if it has any. */
export const getServiceMessage = (failure: unknown): string | undefined =>
  [getErrorBody(failure)?.message]
    .flat()
    .filter((line) => typeof line === 'string')
    .join('\n') || undefined;

/** What the backend says about a failed request, else the failure's own message. */
export const extractErrorMessage = (failure: unknown): string =>
  getServiceMessage(failure) ?? messageOf(failure);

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

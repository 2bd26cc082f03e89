import { type AxiosError, isAxiosError } from 'axios';

import { isRecord } from '@/services/utils/values';

import type { ErrorCodesEnum } from './ErrorCodesEnum';

/** Body of an error response. Not every service sends every field. */
export interface ApiErrorBody {
  message?: string | string[];
  code?: ErrorCodesEnum;
  /** The field whose value is taken, the seconds to wait, or the form errors of the identity service. */
  error?: string | number | Record<string, unknown>;
}

/** True when an HTTP request failed, with or without a response. */
export function isHttpClientError(failure: unknown): failure is AxiosError<ApiErrorBody | undefined> {
  return isAxiosError(failure);
}

export const getStatus = (failure: unknown): number | undefined =>
  isHttpClientError(failure) ? failure.response?.status : undefined;

/** Undefined without a response, and when a proxy sent an HTML page. */
export function getErrorBody(failure: unknown): ApiErrorBody | undefined {
  const body: unknown = isHttpClientError(failure) ? failure.response?.data : undefined;
  return isRecord(body) ? body : undefined;
}

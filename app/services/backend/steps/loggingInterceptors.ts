import { type AxiosResponse, type InternalAxiosRequestConfig, isAxiosError } from 'axios';

import { aLogger } from '@/services/logger/aLogger';

// Only for development builds. The logger masks secrets and personal data in each field.

/** Parses JSON bodies, because the logger can only mask fields of an object. */
function readBody(body: unknown): unknown {
  if (typeof body !== 'string') return body;
  try {
    return JSON.parse(body);
  } catch {
    return '(text)';
  }
}

const describe = (request: InternalAxiosRequestConfig | undefined) => ({
  method: request?.method?.toUpperCase(),
  url: request?.url,
  baseURL: request?.baseURL,
  params: request?.params as unknown,
  body: readBody(request?.data),
  headers: request?.headers,
});

export function loggingRequestInterceptor(request: InternalAxiosRequestConfig): InternalAxiosRequestConfig {
  aLogger.debug('🚀 API Request:', describe(request));
  return request;
}

export function loggingResponseInterceptor(response: AxiosResponse): AxiosResponse {
  const { status, statusText, config, data, headers } = response;
  const { method, url } = describe(config);
  aLogger.debug('✅ API Response:', {
    status,
    statusText,
    method,
    url,
    headers,
    responseBody: data as unknown,
  });
  return response;
}

export function loggingErrorInterceptor(failure: unknown): Promise<never> {
  const request = isAxiosError(failure) ? describe(failure.config) : undefined;
  aLogger.debugError(failure, '❌ API Error:', request);
  return Promise.reject(failure);
}

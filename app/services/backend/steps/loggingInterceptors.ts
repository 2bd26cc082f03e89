import { type AxiosResponse, type InternalAxiosRequestConfig, isAxiosError } from 'axios';

import { aLogger } from '@/services/logger/aLogger';

// For development builds only. The logger leaves out what was sent (bodies and headers) and masks
// secrets in what came back, so only the rest is handed over.

const describe = (request: InternalAxiosRequestConfig | undefined) => ({
  method: request?.method?.toUpperCase(),
  url: request?.url,
  baseURL: request?.baseURL,
  params: request?.params as unknown,
});

export function loggingRequestInterceptor(request: InternalAxiosRequestConfig): InternalAxiosRequestConfig {
  aLogger.debug('🚀 API Request:', describe(request));
  return request;
}

export function loggingResponseInterceptor(response: AxiosResponse): AxiosResponse {
  const { status, statusText, config, data } = response;
  aLogger.debug('✅ API Response:', { status, statusText, ...describe(config), answer: data as unknown });
  return response;
}

export function loggingErrorInterceptor(failure: unknown): Promise<never> {
  const request = isAxiosError(failure) ? describe(failure.config) : undefined;
  aLogger.debugError(failure, '❌ API Error:', request);
  return Promise.reject(failure);
}

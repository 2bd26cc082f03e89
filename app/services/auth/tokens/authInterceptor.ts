import type { InternalAxiosRequestConfig } from 'axios';

import { aLogger } from '@/services/logger/aLogger';

import { getAccessToken } from './accessTokens';

/** Request step: the user's access token. Without one the request leaves all the same; the service decides. */
export async function authInterceptor(
  request: InternalAxiosRequestConfig,
): Promise<InternalAxiosRequestConfig> {
  try {
    const token = await getAccessToken();
    if (token) request.headers.set('Authorization', `Bearer ${token}`);
  } catch (cause) {
    aLogger.debugError(new Error('Error when trying to get access token', { cause }));
  }
  return request;
}

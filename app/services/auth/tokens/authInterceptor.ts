import type { InternalAxiosRequestConfig } from 'axios';

import { getAccessToken } from './accessTokens';

/** Adds the access token. Only a guest's request is sent without one; a user's fails if the token cannot be renewed. */
export async function authInterceptor(
  request: InternalAxiosRequestConfig,
): Promise<InternalAxiosRequestConfig> {
  const token = await getAccessToken();
  if (token) request.headers.set('Authorization', `Bearer ${token}`);
  return request;
}

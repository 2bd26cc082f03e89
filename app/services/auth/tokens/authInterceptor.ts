import type { InternalAxiosRequestConfig } from 'axios';

import { getAccessToken } from './accessTokens';

/** Request step: the user's access token. A request fails while that cannot be had; only a guest's leaves without one. */
export async function authInterceptor(
  request: InternalAxiosRequestConfig,
): Promise<InternalAxiosRequestConfig> {
  const token = await getAccessToken();
  if (token) request.headers.set('Authorization', `Bearer ${token}`);
  return request;
}

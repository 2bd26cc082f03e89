import { AxiosError, type AxiosResponse } from 'axios';

export const isWebPage = (body: unknown): boolean =>
  typeof body === 'string' && body.trimStart().startsWith('<');

/**
 * Captive portals and proxies respond to any request with a web page and status 200. The backend has not
 * received the request, so it fails as a request without a response. The check uses the body, because some
 * services send "text/html" for plain text.
 */
export function rejectWebPages<Body>(response: AxiosResponse<Body>): AxiosResponse<Body> {
  const { config, data, request } = response;
  const expectsData = (config.responseType ?? 'json') === 'json';
  if (expectsData && isWebPage(data)) {
    throw new AxiosError('Received a web page instead of data', AxiosError.ERR_BAD_RESPONSE, config, request);
  }
  return response;
}

import { AxiosError, type AxiosResponse } from 'axios';

export const isWebPage = (body: unknown): boolean =>
  typeof body === 'string' && body.trimStart().startsWith('<');

/**
 * A hotel's network or a proxy answers any request with a page of its own and status 200. The backend has not
 * heard of such a request, so it fails like one without an answer. Told by the body: some services call every
 * plain text "text/html".
 */
export function refuseWebPages<Answer>(response: AxiosResponse<Answer>): AxiosResponse<Answer> {
  const { config, data, request } = response;
  const expectsData = (config.responseType ?? 'json') === 'json';
  if (expectsData && isWebPage(data)) {
    throw new AxiosError('A web page came in place of data', AxiosError.ERR_BAD_RESPONSE, config, request);
  }
  return response;
}

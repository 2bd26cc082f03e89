import { AxiosError, type AxiosResponse } from 'axios';

/** The URL after all redirects; "" if the HTTP client does not report it. */
function getFinalUrl(response: AxiosResponse): string {
  const request: unknown = response.request;
  if (typeof request !== 'object' || request === null) return '';
  if ('responseURL' in request && typeof request.responseURL === 'string') return request.responseURL;
  // In Node, where the tests run.
  const nodeResponse = 'res' in request ? request.res : undefined;
  if (typeof nodeResponse === 'object' && nodeResponse !== null && 'responseUrl' in nodeResponse) {
    return typeof nodeResponse.responseUrl === 'string' ? nodeResponse.responseUrl : '';
  }
  return '';
}

/**
 * Reads both the query and the fragment: the authorization server puts the parameters into the fragment, but for
 * browsers into the query, because they drop the fragment after a redirect.
 */
function getFinalParameters(response: AxiosResponse): URLSearchParams {
  const [beforeFragment = '', fragment = ''] = getFinalUrl(response).split(/#(.*)/s);
  const query = beforeFragment.split(/\?(.*)/s)[1] ?? '';
  return new URLSearchParams([query, fragment].filter(Boolean).join('&'));
}

/**
 * The authorization server reports a failure in `error`. A URL with neither parameter is the page of a proxy or of a
 * Wi-Fi login, and counts as a network error.
 */
function readFinalParameter(response: AxiosResponse, name: string): string {
  const parameters = getFinalParameters(response);
  const value = parameters.get(name);
  if (value) return value;
  const message = `The authorization ended without "${name}"`;
  throw parameters.has('error') ? new Error(message) : new AxiosError(message, AxiosError.ERR_BAD_RESPONSE);
}

/** The id of an authorization that waits for a password. */
export const getLoginChallenge = (response: AxiosResponse): string =>
  readFinalParameter(response, 'login_challenge');

export const getAuthorizationCode = (response: AxiosResponse): { code: string; state: string } => ({
  code: readFinalParameter(response, 'code'),
  state: readFinalParameter(response, 'state'),
});

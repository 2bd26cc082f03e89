import { AxiosError, type AxiosResponse } from 'axios';

/** Where a request ended after its redirects; "" when the HTTP stack does not tell. */
function getFinalAddress(answer: AxiosResponse): string {
  const request: unknown = answer.request;
  if (typeof request !== 'object' || request === null) return '';
  if ('responseURL' in request && typeof request.responseURL === 'string') return request.responseURL;
  // Node, where the tests run.
  const response = 'res' in request ? request.res : undefined;
  if (typeof response === 'object' && response !== null && 'responseUrl' in response) {
    return typeof response.responseUrl === 'string' ? response.responseUrl : '';
  }
  return '';
}

/**
 * Parameters of the final address, from its query and its fragment alike: the authorization server
 * answers in the fragment, which browsers drop after a redirect, so there it uses the query.
 */
function getFinalParameters(answer: AxiosResponse): URLSearchParams {
  const [beforeFragment = '', fragment = ''] = getFinalAddress(answer).split(/#(.*)/s);
  const query = beforeFragment.split(/\?(.*)/s)[1] ?? '';
  return new URLSearchParams([query, fragment].filter(Boolean).join('&'));
}

/**
 * Where the authorization server has nothing to give, it names an error. An end with neither is the page of
 * somebody else, a hotel's network or a proxy, and counts as no answer.
 */
function readFinalParameter(answer: AxiosResponse, name: string): string {
  const parameters = getFinalParameters(answer);
  const value = parameters.get(name);
  if (value) return value;
  const message = `The authorization ended without "${name}"`;
  throw parameters.has('error') ? new Error(message) : new AxiosError(message, AxiosError.ERR_BAD_RESPONSE);
}

/** Stands for an authorization that waits for a password. */
export const getLoginChallenge = (answer: AxiosResponse): string =>
  readFinalParameter(answer, 'login_challenge');

/** What a sign-in has ended with. */
export const getAuthorizationCode = (answer: AxiosResponse): { code: string; state: string } => ({
  code: readFinalParameter(answer, 'code'),
  state: readFinalParameter(answer, 'state'),
});

import type { AxiosResponse } from 'axios';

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
export function getFinalParameters(answer: AxiosResponse): URLSearchParams {
  const [beforeFragment = '', fragment = ''] = getFinalAddress(answer).split(/#(.*)/s);
  const query = beforeFragment.split(/\?(.*)/s)[1] ?? '';
  return new URLSearchParams([query, fragment].filter(Boolean).join('&'));
}

/** The authorization code that a sign-in has ended with, and its state. Fails when it ended without them. */
export function getAuthorizationCode(answer: AxiosResponse): { code: string; state: string } {
  const parameters = getFinalParameters(answer);
  const code = parameters.get('code');
  const state = parameters.get('state');
  if (!code || !state) throw new Error('The sign-in ended without an authorization code');
  return { code, state };
}

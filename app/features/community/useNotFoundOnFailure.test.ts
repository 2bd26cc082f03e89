import { AxiosError, type AxiosResponse } from 'axios';

import { isSubjectGone } from './useNotFoundOnFailure';

const withStatus = (status: number) =>
  new AxiosError('Refused', undefined, undefined, {}, { status } as AxiosResponse);
const networkError = new AxiosError('Network Error', AxiosError.ERR_NETWORK, undefined, {});

it.each([
  ['a 500', { error: withStatus(500) }, false],
  ['a 404', { error: withStatus(404) }, true],
  ['a 401', { error: withStatus(401) }, false],
  ['a 429', { error: withStatus(429) }, false],
  ['a network error', { error: networkError }, false],
  ['a 404 cached by an earlier screen', { error: withStatus(404), isFetchedAfterMount: false }, false],
])('decides whether the post is gone after %s', (_name, state, isGone) => {
  const query = { isError: true, fetchStatus: 'idle' as const, isFetchedAfterMount: true };
  expect(isSubjectGone({ ...query, ...state })).toBe(isGone);
});

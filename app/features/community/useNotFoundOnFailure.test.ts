import { AxiosError, type AxiosResponse } from 'axios';

import { isSubjectGone } from './useNotFoundOnFailure';

const answered = (status: number) =>
  new AxiosError('Refused', undefined, undefined, {}, { status } as AxiosResponse);
const unanswered = new AxiosError('Network Error', AxiosError.ERR_NETWORK, undefined, {});

it.each([
  ['a first read that the service fails', { error: answered(500) }, false],
  ['a first read that the service refuses', { error: answered(404) }, true],
  ['a read without an access token', { error: answered(401) }, false],
  ['a read that comes too soon after others', { error: answered(429) }, false],
  ['a first read without an answer', { error: unanswered }, false],
  ['the failure of an earlier screen', { error: answered(404), isFetchedAfterMount: false }, false],
])('judges %s', (_name, state, isGone) => {
  const query = { isError: true, fetchStatus: 'idle' as const, isFetchedAfterMount: true };
  expect(isSubjectGone({ ...query, ...state })).toBe(isGone);
});

import { AxiosError, type AxiosResponse } from 'axios';

import { isSubjectGone } from './useNotFoundOnFailure';

const answered = (status: number) =>
  new AxiosError('Refused', undefined, undefined, {}, { status } as AxiosResponse);
const unanswered = new AxiosError('Network Error', AxiosError.ERR_NETWORK, undefined, {});
const shown = { id: 'post' };

it.each([
  ['a first read that the service fails', { error: answered(500) }, true],
  ['a first read without an answer', { error: unanswered }, false],
  ['a refetch that the service fails', { error: answered(500), data: shown }, false],
  ['a refetch that the service refuses', { error: answered(404), data: shown }, true],
  ['the failure of an earlier screen', { error: answered(404), isFetchedAfterMount: false }, false],
])('judges %s', (_name, state, isGone) => {
  const query = { data: undefined, isError: true, fetchStatus: 'idle' as const, isFetchedAfterMount: true };
  expect(isSubjectGone({ ...query, ...state })).toBe(isGone);
});

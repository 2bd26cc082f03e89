/*
 * Checks which form field and which message a failed save leads to, for refusals by the backend
 * and for a lost connection.
 */
import { AxiosError, type AxiosResponse } from 'axios';

import { localizedStrings } from '@/services/locale/localizedStrings';

import { getPersonalSaveError } from './saveErrors';

const { auth, connection, errorBoundary } = localizedStrings;
const { usernameNotAvailable, profileChangeFailed } = auth.errors.byLabel;

/**
 * Imitates a 400 answer with the given body. An `AxiosError` without `response`, as in the last
 * row, stands for a request that got no answer.
 */
const refusal = (data: unknown) =>
  Object.assign(new AxiosError('Refused'), { response: { status: 400, data } as AxiosResponse });

// Only the taken name belongs to a field; the other rows expect `root`. A list of messages is
// joined with line breaks.
test.each<[string, unknown, string, string]>([
  ['a taken name', refusal({ code: 'already_exists', message: 'Taken' }), 'username', usernameNotAvailable],
  [
    'a rejected change',
    refusal({ code: 'profile_change_failed', message: 'No' }),
    'root',
    profileChangeFailed,
  ],
  ['a message of the backend', refusal({ message: ['Too long', 'Too rude'] }), 'root', 'Too long\nToo rude'],
  ['a plain text', refusal('Closed'), 'root', `${errorBoundary.title} (Closed)`],
  ['an empty body', refusal({}), 'root', errorBoundary.title],
  ['no response', new AxiosError('Network Error'), 'root', connection.notConnection],
])('%s', (_, failure, field, message) => {
  // Compares the whole pair, since callers spread it into `setError`.
  expect(getPersonalSaveError(failure)).toEqual([field, { message }]);
});

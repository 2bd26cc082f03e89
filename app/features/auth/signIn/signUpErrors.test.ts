import { AxiosError, type AxiosResponse } from 'axios';

import { ErrorCodesEnum } from '@/services/errors/ErrorCodesEnum';
import { localizedStrings } from '@/services/locale/localizedStrings';

import { getSignUpErrors } from './signUpErrors';

const { auth, connection, profile } = localizedStrings;
const code = ErrorCodesEnum.AlreadyExists;

test.each<[string, unknown, field: string, message: string]>([
  ['a taken phone', { code, error: 'phone' }, 'phone', profile.phoneChange.cannotUsePhone],
  ['a taken name', { code, error: 'username' }, 'username', auth.errors.byLabel.usernameNotAvailable],
  ['something else taken', { code, error: 'email' }, 'root', auth.errors.byLabel.alreadyExistsCommon],
  ['another error response', { message: 'Closed today' }, 'root', 'Closed today'],
  [
    'a rejected field',
    { error: { flowErrors: { password: [{ id: 4000005, text: 'raw' }] } } },
    'password',
    auth.errors.byCode['4000005'],
  ],
  ['no response', undefined, 'root', connection.notConnection],
])('%s', (_, data, field, message) => {
  const response = data ? ({ data } as AxiosResponse) : undefined;
  expect(getSignUpErrors(new AxiosError('', undefined, undefined, {}, response))).toEqual([
    { field, message },
  ]);
});

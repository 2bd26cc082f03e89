import { AxiosError, type AxiosResponse } from 'axios';

import type { ApiErrorBody } from '@/services/errors/apiErrorBody';
import { ErrorCodesEnum } from '@/services/errors/ErrorCodesEnum';
import { localizedStrings } from '@/services/locale/localizedStrings';

import { getLoginFormErrors, showFormErrors } from './loginErrors';

test.each<[string, ApiErrorBody, [field: string, message: unknown][]]>([
  [
    "field errors in the app's words, else in the service's",
    {
      message: 'Refused',
      error: {
        flowErrors: {
          password: [
            { id: 4000006, text: 'raw' },
            { id: 1, text: 'Own text' },
          ],
          phone: [{ id: 2, text: 'No' }],
        },
      },
    },
    [
      ['password', expect.stringMatching(/^(?!raw).+\nOwn text$/)],
      ['phone', 'No'],
    ],
  ],
  [
    'the dealer system refused',
    { code: ErrorCodesEnum.LoginFailed, message: 'Cannot login in VuvavUdurs' },
    [['root', expect.stringContaining('dealer authentication')]],
  ],
  ['another failed login', { code: ErrorCodesEnum.LoginFailed, message: 'Later' }, [['root', 'Later']]],
  ['a detail as text', { message: 'Failed', error: 'why' }, [['root', 'Failed. why']]],
  ['a detail as record', { message: 'Failed', error: { a: 1 } }, [['root', 'Failed ({"a":1})']]],
  ['an empty detail', { message: 'Failed', error: null as never }, [['root', 'Failed (null)']]],
])('%s', (_, body, expected) => {
  const failure = new AxiosError('', undefined, undefined, {}, { data: body } as AxiosResponse);
  expect(getLoginFormErrors(failure).map(({ field, message }) => [field, message])).toEqual(expected);
});

test.each([
  ['no answer', new AxiosError('Network Error'), localizedStrings.connection.notConnection],
  [
    'no answer to the token exchange',
    new Error('Something went wrong on token exchange', { cause: new AxiosError('Network Error') }),
    localizedStrings.connection.notConnection,
  ],
  [
    "a proxy's page",
    new AxiosError('', undefined, undefined, {}, { data: '<html>' } as AxiosResponse),
    expect.stringContaining(localizedStrings.request.error.title),
  ],
])('%s is told in general words', (_, failure, message) => {
  expect(getLoginFormErrors(failure)).toEqual([{ field: 'root', message }]);
});

test('an error of a field that the form lacks is shown for the form as a whole', () => {
  const setError = jest.fn();
  const errors = ['phone', 'identifier'].map((field) => ({ field, message: `No ${field}` }));
  showFormErrors(errors, { phone: '' }, setError);
  expect(setError.mock.calls).toEqual([
    ['phone', { message: 'No phone' }],
    ['root', { message: 'No identifier' }],
  ]);
});

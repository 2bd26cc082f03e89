/*
 * Checks both halves of showing a failed sign-in: `getLoginFormErrors` turns a failure into a list
 * of fields and messages, and `showFormErrors` hands that list to the form. What belongs to no
 * field of the form ends up under `root`.
 */
import { AxiosError, type AxiosResponse } from 'axios';

import type { ApiErrorBody } from '@/services/errors/apiErrorBody';
import { ErrorCodesEnum } from '@/services/errors/ErrorCodesEnum';
import { localizedStrings } from '@/services/locale/localizedStrings';

import { getLoginFormErrors, showFormErrors } from './loginErrors';

// The pattern for `password` demands two lines: the first must not start with 'raw', so code
// 4000006 was translated, while the unknown code 1 keeps its own text. The two `LoginFailed` rows
// differ only in the message, so the code alone does not select the dealer text.
test.each<[string, ApiErrorBody, [field: string, message: unknown][]]>([
  [
    'field errors, translated if the app knows the code',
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
    'a login rejected by the dealer system',
    { code: ErrorCodesEnum.LoginFailed, message: 'Cannot login in VuvavUdurs' },
    [['root', expect.stringContaining('dealer authentication')]],
  ],
  ['another failed login', { code: ErrorCodesEnum.LoginFailed, message: 'Later' }, [['root', 'Later']]],
  ['a text in `error`', { message: 'Failed', error: 'why' }, [['root', 'Failed. why']]],
  ['an object in `error`', { message: 'Failed', error: { a: 1 } }, [['root', 'Failed ({"a":1})']]],
  ['null in `error`', { message: 'Failed', error: null as never }, [['root', 'Failed (null)']]],
])('%s', (_, body, expected) => {
  // The fifth argument is the response; the cast allows one that has only `data`.
  const failure = new AxiosError('', undefined, undefined, {}, { data: body } as AxiosResponse);
  expect(getLoginFormErrors(failure).map(({ field, message }) => [field, message])).toEqual(expected);
});

// In the token exchange row the network error is only the `cause` of a plain `Error`, so the outer
// error alone would not reveal the lost connection.
test.each([
  ['no response', new AxiosError('Network Error'), localizedStrings.connection.notConnection],
  [
    'no response to the token exchange',
    new Error('Something went wrong on token exchange', { cause: new AxiosError('Network Error') }),
    localizedStrings.connection.notConnection,
  ],
  [
    "a proxy's HTML page",
    new AxiosError('', undefined, undefined, {}, { data: '<html>' } as AxiosResponse),
    expect.stringContaining(localizedStrings.request.error.title),
  ],
])('%s is shown as a general message', (_, failure, message) => {
  expect(getLoginFormErrors(failure)).toEqual([{ field: 'root', message }]);
});

test('an error of an unknown field is shown as a root error', () => {
  const setError = jest.fn();
  // The form values contain `phone` but not `identifier`, so the second error moves to `root` with
  // its message unchanged.
  const errors = ['phone', 'identifier'].map((field) => ({ field, message: `No ${field}` }));
  showFormErrors(errors, { phone: '' }, setError);
  expect(setError.mock.calls).toEqual([
    ['phone', { message: 'No phone' }],
    ['root', { message: 'No identifier' }],
  ]);
});

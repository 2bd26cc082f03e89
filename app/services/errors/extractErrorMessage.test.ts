import { AxiosError, type AxiosResponse } from 'axios';

import { extractErrorMessage } from './extractErrorMessage';
import { extractIdpError } from './extractIdpError';

const refused = (data: unknown) =>
  new AxiosError('Network Error', undefined, undefined, {}, { data, status: 400 } as AxiosResponse);

test.each([
  ['no response', new AxiosError('Network Error'), 'Network Error'],
  ['no body', refused(undefined), 'Network Error'],
  ['an empty message', refused({ message: '' }), 'Network Error'],
  ['an HTML page as body', refused('<html>'), 'Network Error'],
  ['one message', refused({ message: 'Taken' }), 'Taken'],
  ['an object as message', refused({ message: {} }), 'Network Error'],
  ['lines that are not texts', refused({ message: ['a', null, {}, 'b'] }), 'a\nb'],
  ['several messages', refused({ message: ['a', 'b'] }), 'a\nb'],
  ['another failure', new Error('Broken'), 'Broken'],
])('message of a request with %s', (_, failure, message) => {
  expect(extractErrorMessage(failure)).toBe(message);
});

test.each([
  [undefined, ''],
  ['x', 'x'],
  ['\n<html>502 Bad Gateway</html>', ''],
  [{ error: 'x', message: 'y' }, 'x'],
  [{ error: { message: 'x' } }, 'x'],
  [{ error: null, message: 'y' }, 'y'],
  [{ message: 5 }, ''],
  [{ phone: ['a', 'b'], id: 1, email: ['c'] }, 'a\nb\nc'],
])('message in the identity service response %j', (body, message) => {
  expect(extractIdpError(body)).toBe(message);
});

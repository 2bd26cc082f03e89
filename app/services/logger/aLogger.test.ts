import { AxiosError, AxiosHeaders, type AxiosResponse, type InternalAxiosRequestConfig } from 'axios';

import '@/api/garage/DefaultApi';

import { aLogger, type LogEntry } from './aLogger';
import { stripText } from './stripText';

const jwt = 'eyJhbGciOiJSUzI1NiJ9.eyJzdWIiOiI0MiJ9.c2lnbmF0dXJl-_x';
const random = 'q8Zk3vN0sT7bYw2LxR5uJc9Ae1';

const consoleMethods = ['debug', 'info', 'warn', 'error'] as const;
const entries: LogEntry[] = [];
aLogger.subscribe((entry) => {
  entries.push(entry);
  return entry.level === 'error' ? 'report-1' : undefined;
});

beforeEach(() => {
  entries.length = 0;
  consoleMethods.forEach((method) => jest.spyOn(console, method).mockImplementation(() => undefined));
});

/** Everything that was written to the console or sent to subscribers. */
const written = () =>
  JSON.stringify([
    entries.map(({ error, ...entry }) => [entry, error?.message, error?.stack, String(error?.cause)]),
    ...consoleMethods.map((method) => jest.mocked(global.console[method]).mock.calls),
  ]);

test('logs the URL and the response of a failed request, but not its body', () => {
  const config = {
    method: 'post',
    url: '/oauth2/token?code=sms-4711&page=2',
    headers: new AxiosHeaders({ Authorization: `Bearer ${random}`, Cookie: 'sid=cookie-4711' }),
    data: 'password=Secret-4711&phone=79001234567',
  } as InternalAxiosRequestConfig;
  const failure = new AxiosError(
    'Refused',
    'ERR_BAD_REQUEST',
    config,
    {},
    {
      config,
      status: 401,
      statusText: '',
      headers: { 'set-cookie': ['sid=cookie-4711'] },
      data: { code: 'login_failed', message: 'Wrong password', userToken: 'short-4711', phone: 79001234567 },
    },
  );

  const wrapped = new Error(`Sign-in failed for owner@example.com`, { cause: failure });
  expect(aLogger.error(wrapped, 'Login', { failure, response: failure.response })).toBe('report-1');

  expect(written()).not.toMatch(/4711|9001234567|owner@|q8Zk3v/);
  expect(written()).toContain('/oauth2/token');
  expect(written()).toContain('login_failed');
  expect(written()).toContain('Wrong password');
  expect(written()).toContain('401');
  expect(wrapped.message).toContain('owner@example.com');
});

test.each([
  ['a token', `Got ${jwt}!`, 'Got ***!'],
  ['a bearer header', 'Authorization: Bearer abcdefgh12', 'Authorization: Bearer ***'],
  ['a random text', `key ${random}`, 'key ***'],
  ['an address with a code', 'arvel://auth?code=ab12&state=x#y', 'arvel://auth?code=***&state=x#y'],
  [
    'passwords in query parameters',
    'PUT /garage/v1/Password?op=a1&np=b2',
    'PUT /garage/v1/Password?op=***&np=***',
  ],
  ['JSON in a text', '{"password":"abc","id":7}', '{"password":"***","id":7}'],
  ['a phone number', 'Call +7 (900) 123-45-67 now', 'Call *** now'],
  [
    'personal data in query parameters',
    'GET /users?phone=%2B7900&filter%5Bvin%5D=X7&page=2',
    'GET /users?phone=***&filter%5Bvin%5D=***&page=2',
  ],
  ['an encoded e-mail address', 'GET /users/owner%40example.com/cars', 'GET /users/***/cars'],
  ['a login for basic authorization', 'Basic dXNlcjpwYXNz', 'Basic ***'],
  ['nothing from a sentence about tokens', 'Something went wrong on token exchange', null],
  ['a VIN', 'GET /users/v1/cars/by-vin/XW8ZZZ61ZKG001234 failed', 'GET /users/v1/cars/by-vin/*** failed'],
  [
    'nothing from paths and dates',
    'GET /v1/userCars/findManyByController/1234 at 2026-01-31T09:05:00.000Z',
    null,
  ],
  [
    'nothing from ids',
    'Job 3f2b8c1e-9a4d-4c7b-8e21-5d6f7a8b9c0d, 1769850300000, login_challenge_acceptance_failed',
    null,
  ],
])('strips %s', (_, text, expected) => {
  expect(stripText(text)).toBe(expected ?? text);
});

test.each([
  [
    { code: '123456', smsCode: 4711 },
    { code: '***', smsCode: '***' },
  ],
  [
    { code: 4000006, status: 400 },
    { code: 4000006, status: 400 },
  ],
  [
    { ext: { first_name: 'Anna', vin: 'XW8' }, isPhone: true },
    { ext: { first_name: '***', vin: '***' }, isPhone: true },
  ],
  [
    {
      tripPoints: [{ date: 1 }],
      car: { latitude: 55.7, lon: 37.6 },
      paymentUrl: 'https://pay.test/7',
      distanceKm: 3,
    },
    { tripPoints: '***', car: { latitude: '***', lon: '***' }, paymentUrl: '***', distanceKm: 3 },
  ],
])('strips fields of %j', (data, expected) => {
  aLogger.info('data', data);
  expect(entries[0]?.details).toEqual(expected);
});

test.each([
  ['logs a request without a response as a warning', undefined, 'warn'],
  ['logs a response with an error status as an error', { status: 500 } as AxiosResponse, 'error'],
])('%s', (_, response, level) => {
  const cause = new AxiosError('Failed', undefined, undefined, {}, response);
  const reportId = aLogger.error(new Error('Cannot load', { cause }));
  expect(entries.map((entry) => entry.level)).toEqual([level]);
  expect(reportId).toBe(response && 'report-1');
});

test('accepts values that cannot be converted to JSON', () => {
  const circle: Record<string, unknown> = { big: 'x'.repeat(500_000) };
  circle.self = circle;
  const failure = new Error('a');
  failure.cause = failure;
  aLogger.debug('circle', circle);
  aLogger.error(failure);
  aLogger.debugError(undefined);
  expect(entries).toHaveLength(3);
});

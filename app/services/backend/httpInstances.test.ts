import type { AxiosRequestConfig } from 'axios';

import { getAccessToken } from '@/services/auth/tokens/accessTokens';
import { hasNoResponse } from '@/services/errors/hasNoResponse';

import { authorisedHttpInstance, publicHttpInstance } from './httpInstances';

jest.mock('@/services/auth/tokens/accessTokens', () => ({ getAccessToken: jest.fn() }));

const respondWith = (body: string, request?: AxiosRequestConfig) =>
  publicHttpInstance.request({
    url: '/cars',
    ...request,
    adapter: async (config) => ({ data: body, status: 200, statusText: 'OK', headers: {}, config }),
  });

test.each([
  ['get', '<!DOCTYPE html><title>Hotel</title>'],
  ['post', '\n <html><body>Sign in first</body></html>'],
])('treats a web page in response to a %s as no response', async (method, page) => {
  const outcome = await respondWith(page, { method }).catch((failure: unknown) => failure);
  expect(hasNoResponse(outcome)).toBe(true);
});

test.each([
  ['OK', undefined, 'OK'],
  ['', undefined, ''],
  ['{"text":"<p>Rules</p>"}', undefined, { text: '<p>Rules</p>' }],
  ['<svg/>', 'text', '<svg/>'],
] as const)('%j passes', async (body, responseType, data) => {
  expect((await respondWith(body, { responseType })).data).toEqual(data);
});

test('sets a timeout for every request, a longer one for uploads, and keeps that of the caller', async () => {
  const getLimit = async (request: AxiosRequestConfig) => (await respondWith('', request)).config.timeout!;
  const limit = await getLimit({ method: 'GET' });
  expect(limit).toBeGreaterThan(0);
  expect(await getLimit({ method: 'POST', data: {} })).toBe(limit);
  expect(await getLimit({ method: 'POST', data: new FormData() })).toBeGreaterThan(limit);
  expect(await getLimit({ method: 'GET', timeout: 5 })).toBe(5);
});

describe('a request that waits for its token', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  const wait = (time: number) => jest.advanceTimersByTimeAsync(time);
  const sleep = (time: number) => jest.setSystemTime(Date.now() + time);

  test.each([
    ['post', 'a moment', () => wait(6000), 'sent'],
    ['post', 'a minute', () => wait(60_000), 'no response'],
    ['post', 'a minute in the background', () => sleep(60_000), 'no response'],
    ['get', 'a minute', () => wait(60_000), 'sent'],
  ])('a %s after %s', async (method, _, pass, expected) => {
    let giveToken!: (token: string) => void;
    jest.mocked(getAccessToken).mockReturnValue(new Promise((resolve) => (giveToken = resolve)));
    const adapter = jest.fn().mockResolvedValue({ data: {}, status: 200, headers: {}, config: {} });
    const outcome = authorisedHttpInstance.request({ url: '/engine', method, adapter }).then(
      () => 'sent',
      (failure: unknown) => hasNoResponse(failure) && 'no response',
    );
    await wait(0);
    await pass();
    giveToken('token');
    expect(await outcome).toBe(expected);
    expect(adapter).toHaveBeenCalledTimes(expected === 'sent' ? 1 : 0);
  });
});

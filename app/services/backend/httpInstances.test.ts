import type { AxiosRequestConfig } from 'axios';

import { isUnanswered } from '@/services/errors/isUnanswered';

import { publicHttpInstance } from './httpInstances';

const answeredWith = (body: string, request?: AxiosRequestConfig) =>
  publicHttpInstance.request({
    url: '/cars',
    ...request,
    adapter: async (config) => ({ data: body, status: 200, statusText: 'OK', headers: {}, config }),
  });

test.each([
  ['get', '<!DOCTYPE html><title>Hotel</title>'],
  ['post', '\n <html><body>Sign in first</body></html>'],
])('a web page in answer to a %s counts as no answer', async (method, page) => {
  const outcome = await answeredWith(page, { method }).catch((failure: unknown) => failure);
  expect(isUnanswered(outcome)).toBe(true);
});

test.each([
  ['OK', undefined, 'OK'],
  ['', undefined, ''],
  ['{"text":"<p>Rules</p>"}', undefined, { text: '<p>Rules</p>' }],
  ['<svg/>', 'text', '<svg/>'],
] as const)('%j passes', async (body, responseType, data) => {
  expect((await answeredWith(body, { responseType })).data).toEqual(data);
});

test('only reads have a time limit, and a caller may set another', async () => {
  const getLimit = async (request: AxiosRequestConfig) => (await answeredWith('', request)).config.timeout;
  expect(await getLimit({ method: 'GET' })).toBeGreaterThan(0);
  expect(await getLimit({ method: 'GET', timeout: 5 })).toBe(5);
  expect(await getLimit({ method: 'POST' })).toBe(0);
});

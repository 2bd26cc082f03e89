import { onlineManager } from '@tanstack/react-query';
import { AxiosError, type AxiosResponse, CanceledError } from 'axios';

import { Refusal } from '@/services/errors/Refusal';
import { UnconfirmedRequestError } from '@/services/errors/UnconfirmedRequestError';

import { makeOnce } from './makeOnce';

const failWith = (status: number) =>
  new AxiosError('Failed', undefined, undefined, {}, { status } as AxiosResponse);
const noResponse = new AxiosError('Network Error', undefined, undefined, {});
const neverSent = new AxiosError('The request could not be sent in time', AxiosError.ETIMEDOUT);

it.each([
  ['a success', 'new', undefined, 'new', 0],
  ['no response', noResponse, undefined, 'unconfirmed', 1],
  ['no response, but it is found', noResponse, 'found', 'found', 1],
  ['no response, and the search fails too', noResponse, noResponse, 'unconfirmed', 1],
  ['a gateway timeout', failWith(504), undefined, 'unconfirmed', 1],
  ['a malformed response', new Error('No id'), undefined, 'unconfirmed', 1],
  ['a service that is down', failWith(503), undefined, 'its error', 1],
  ['a refusal', failWith(409), undefined, 'its error', 1],
  ['a refusal of what has been done already', failWith(409), 'found', 'found', 1],
  ['a refusal in a successful response', new Refusal('No places'), undefined, 'its error', 1],
  ['a request that was never sent', neverSent, undefined, 'its error', 1],
  ['a user who has signed out', new CanceledError(), 'found', 'its error', 0],
])('%s', async (_, response, found, expected, searches) => {
  const settle = async (value: unknown) => {
    if (value instanceof Error) throw value;
    return value;
  };
  const find = jest.fn(() => settle(found));
  const result = await makeOnce(() => settle(response), find).catch((failure: unknown) => {
    if (failure instanceof UnconfirmedRequestError) return 'unconfirmed';
    return failure === response ? 'its error' : failure;
  });
  expect([result, find.mock.calls.length]).toEqual([expected, searches]);
});

it('is confirmed to have failed when the phone was offline', async () => {
  onlineManager.setOnline(false);
  await expect(makeOnce(() => Promise.reject(noResponse))).rejects.toBe(noResponse);
  onlineManager.setOnline(true);
});

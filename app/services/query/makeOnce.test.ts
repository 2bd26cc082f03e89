import { onlineManager } from '@tanstack/react-query';
import { AxiosError, type AxiosResponse } from 'axios';

import { LostAnswerError } from '@/services/errors/LostAnswerError';
import { Refusal } from '@/services/errors/Refusal';

import { makeOnce } from './makeOnce';

const lost = new AxiosError('Network Error');
const broken = new AxiosError('Bad gateway', undefined, undefined, {}, { status: 502 } as AxiosResponse);
const refused = new AxiosError('Conflict', undefined, undefined, {}, { status: 409 } as AxiosResponse);
const no = new Refusal('No places');

it.each([
  ['one that stands already', ['old'], 'new', { made: 'old', isEarlier: true }, 0],
  ['a plain success', [null], 'new', { made: 'new', isEarlier: false }, 1],
  ['a lost answer whose request has arrived', [null, 'new'], lost, { made: 'new', isEarlier: false }, 1],
  ['a broken gateway behind which it has', [null, 'new'], broken, { made: 'new', isEarlier: false }, 1],
  ['a lost request', [null, null], lost, lost, 1],
  ['a lost answer without a way to ask', [null, lost], lost, new LostAnswerError(lost, true), 1],
  ['no way to ask at first', [lost], 'new', lost, 0],
  ['a status that refuses', [null], refused, refused, 1],
  ['words that refuse', [null], no, no, 1],
])('%s', async (_, finds, answer, outcome, sent) => {
  const settle = (value: unknown) =>
    value instanceof Error ? Promise.reject(value) : Promise.resolve(value);
  const find = jest.fn(() => settle(finds.shift()));
  const make = jest.fn(() => settle(answer));
  const result = await makeOnce({ find, make }).catch((failure: unknown) => failure);
  expect(result).toEqual(outcome);
  expect(make).toHaveBeenCalledTimes(sent);
  expect(finds).toEqual([]);
});

it('can tell nothing of a lost answer where nobody can ask', async () => {
  const make = () => Promise.reject(lost);
  await expect(makeOnce({ make })).rejects.toThrow(LostAnswerError);
  // Without a network nothing has left.
  onlineManager.setOnline(false);
  await expect(makeOnce({ make })).rejects.toBe(lost);
  onlineManager.setOnline(true);
});

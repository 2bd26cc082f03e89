import { AxiosError, type AxiosResponse } from 'axios';

import { LostAnswerError } from '@/services/errors/LostAnswerError';

import { makeListed } from './makeListed';

it('finds a lost one at the next attempt, also when the list could be had neither before it nor after it', async () => {
  const down = new AxiosError('Down', undefined, undefined, undefined, { status: 503 } as AxiosResponse);
  const words: string[] = [];
  const list = jest.fn(async () => words);
  list.mockRejectedValueOnce(down).mockRejectedValueOnce(down);
  const make = jest.fn(async () => {
    words.push('Hello');
    throw new AxiosError('Network Error');
  });
  const say = () =>
    makeListed<string, string, string>({
      name: 'word',
      asked: 'Hello',
      list,
      getId: (word) => word,
      adopt: (word, asked) => (word === asked ? word : undefined),
      make,
      isMade: () => true,
      canDoWithoutList: true,
    });

  await expect(say()).rejects.toThrow(LostAnswerError);
  expect(await say()).toEqual({ made: 'Hello', isEarlier: true });
  expect(make).toHaveBeenCalledTimes(1);
});

import { QueryClient } from '@tanstack/react-query';

import { userLeftListeners } from '@/services/auth/sessionListeners';

import { getFollowerRemovalPatches, showAhead } from './peoplePatches';
import { communityProfileFollowersQueryOptions } from '../memberQueries';
import { getMyCommunityProfileQueryKey } from '../profileQueries';

const listKey = [...communityProfileFollowersQueryOptions().queryKey];

test.each([
  // Whether the removals of "a" and of "b" succeed; who is listed after each answer.
  [
    [true, true],
    ['c', 'c'],
  ],
  [
    [false, true],
    ['ac', 'ac'],
  ],
  [
    [true, false],
    ['c', 'bc'],
  ],
  [
    [false, false],
    ['ac', 'abc'],
  ],
])('of two quick removals %j only a failed one is taken back', async (outcomes, listed) => {
  const client = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity } } });
  client.setQueryData(listKey, { data: [{ id: 'a' }, { id: 'b' }, { id: 'c' }] });
  client.setQueryData(getMyCommunityProfileQueryKey(), { amountFollowers: 3 });

  const answers = ['a', 'b'].map((id, index) => {
    let answer = () => {};
    const request = () =>
      new Promise<void>(
        (resolve, reject) => (answer = outcomes[index] ? resolve : () => reject(new Error('Lost'))),
      );
    const end = showAhead(client, getFollowerRemovalPatches(id), request).catch(() => undefined);
    return () => (answer(), end);
  });

  for (const [index, ids] of listed.entries()) {
    expect(client.getQueryState(listKey)?.isInvalidated).toBe(false);
    await answers[index]!();
    expect(client.getQueryData(listKey)).toEqual({ data: [...ids].map((id) => ({ id })) });
    expect(client.getQueryData(getMyCommunityProfileQueryKey())).toEqual({ amountFollowers: ids.length });
  }
  expect(client.getQueryState(listKey)?.isInvalidated).toBe(outcomes.includes(false));
});

test("a change that was open at the sign-out never touches the next user's profile", async () => {
  const client = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity } } });
  const profileKey = getMyCommunityProfileQueryKey();
  client.setQueryData(profileKey, { id: 'former', amountFollowers: 3 });
  void showAhead(client, getFollowerRemovalPatches('a'), () => new Promise(() => undefined));
  userLeftListeners.notify();
  await Promise.resolve();

  client.setQueryData(profileKey, { id: 'next', amountFollowers: 7 });
  const failing = showAhead(client, getFollowerRemovalPatches('b'), () => Promise.reject(new Error('Lost')));
  await expect(failing).rejects.toThrow();
  expect(client.getQueryData(profileKey)).toEqual({ id: 'next', amountFollowers: 7 });
});

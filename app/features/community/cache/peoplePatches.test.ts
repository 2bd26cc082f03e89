/*
 * Checks how overlapping optimistic removals of followers roll back, and that sign-out discards
 * pending rollbacks. Both tests write directly into a real query cache, run the patches with
 * requests they control, and compare the cached list and profile.
 */
import { QueryClient } from '@tanstack/react-query';

import { userLeftListeners } from '@/services/auth/sessionListeners';

import { getFollowerRemovalPatches, runOptimistically } from './peoplePatches';
import { communityProfileFollowersQueryOptions } from '../memberQueries';
import { getMyCommunityProfileQueryKey } from '../profileQueries';

const listKey = [...communityProfileFollowersQueryOptions().queryKey];

test.each([
  // First whether the removals of "a" and "b" succeed, then the list after each of the two responses.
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
])('two quick removals (succeeded: %j) roll back only the failed ones', async (outcomes, listed) => {
  const client = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity } } });
  client.setQueryData(listKey, { data: [{ id: 'a' }, { id: 'b' }, { id: 'c' }] });
  client.setQueryData(getMyCommunityProfileQueryKey(), { amountFollowers: 3 });

  // Both removals start before any response, so the second is patched on top of the first: "abc"
  // becomes "bc", then "c", and the count goes from 3 to 1.
  const responses = ['a', 'b'].map((id, index) => {
    let respond = () => {};
    const request = () =>
      new Promise<void>(
        (resolve, reject) => (respond = outcomes[index] ? resolve : () => reject(new Error('Lost'))),
      );
    const end = runOptimistically(client, getFollowerRemovalPatches(id), request).catch(() => undefined);
    // Answers the request, then returns the end of the whole update, so that awaiting it includes
    // the rollback.
    return () => (respond(), end);
  });

  for (const [index, ids] of listed.entries()) {
    // Checked before each response: a failed first removal must not refetch while the second is
    // still running.
    expect(client.getQueryState(listKey)?.isInvalidated).toBe(false);
    await responses[index]!();
    // With two failures, the first undoes both removals and applies only that of "b" again, which
    // gives "ac". The second then restores "abc".
    expect(client.getQueryData(listKey)).toEqual({ data: [...ids].map((id) => ({ id })) });
    expect(client.getQueryData(getMyCommunityProfileQueryKey())).toEqual({ amountFollowers: ids.length });
  }
  expect(client.getQueryState(listKey)?.isInvalidated).toBe(outcomes.includes(false));
});

test("a request still running at sign-out never changes the next user's profile", async () => {
  const client = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity } } });
  const profileKey = getMyCommunityProfileQueryKey();
  client.setQueryData(profileKey, { id: 'previous', amountFollowers: 3 });
  // Never settles, so only the sign-out can drop its undo, which holds the previous profile with 3
  // followers.
  void runOptimistically(client, getFollowerRemovalPatches('a'), () => new Promise(() => undefined));
  userLeftListeners.notify();
  await Promise.resolve();

  client.setQueryData(profileKey, { id: 'next', amountFollowers: 7 });
  // This failure undoes all pending updates. If the first were still among them, its undo would
  // write the profile "previous" over "next". Here the count only goes from 7 to 6 and back.
  const failing = runOptimistically(client, getFollowerRemovalPatches('b'), () =>
    Promise.reject(new Error('Lost')),
  );
  await expect(failing).rejects.toThrow();
  expect(client.getQueryData(profileKey)).toEqual({ id: 'next', amountFollowers: 7 });
});

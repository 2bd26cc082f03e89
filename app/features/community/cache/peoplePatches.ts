import type { QueryClient, QueryKey } from '@tanstack/react-query';

import type { CommunityProfileResponse, CommunityUserResponse } from '@/api/community/userRecords';
import { userLeftListeners } from '@/services/auth/sessionListeners';

import {
  communityProfileFollowersQueryOptions,
  communityProfileFollowingsQueryOptions,
} from '../memberQueries';
import { getMyCommunityProfileQueryKey, getUseFindCommunityUserQueryKey } from '../profileQueries';

/** Changes the cached data of one query. */
export type Patch = { queryKey: QueryKey; change: (data: never) => object };

const patch = <Data>(queryKey: QueryKey, change: (data: Data) => Partial<Data>): Patch => ({
  queryKey,
  change,
});

const add = (count: number | undefined, step: number) => Math.max((count ?? 0) + step, 0);

const removeFromList = (queryKey: QueryKey, memberId: string) =>
  patch<{ data: { id: string }[] }>(queryKey, ({ data }) => ({
    data: data.filter(({ id }) => id !== memberId),
  }));

export function getFollowingPatches(memberId: string, isFollow: boolean): Patch[] {
  const step = isFollow ? 1 : -1;
  return [
    ...(isFollow ? [] : [removeFromList(communityProfileFollowingsQueryOptions().queryKey, memberId)]),
    patch<CommunityProfileResponse>(getMyCommunityProfileQueryKey(), (me) => ({
      amountFollowings: add(me.amountFollowings, step),
    })),
    patch<CommunityUserResponse>(getUseFindCommunityUserQueryKey(memberId), (member) =>
      !!member.isFollow === isFollow ? {} : { isFollow, amountFollowers: add(member.amountFollowers, step) },
    ),
  ];
}

export const getFollowerRemovalPatches = (memberId: string): Patch[] => [
  removeFromList(communityProfileFollowersQueryOptions().queryKey, memberId),
  patch<CommunityProfileResponse>(getMyCommunityProfileQueryKey(), (me) => ({
    amountFollowers: add(me.amountFollowers, -1),
  })),
];

/** Patches the queries that have cached data. Returns a function that restores the previous data. */
function applyPatches(client: QueryClient, patches: Patch[]): () => void {
  const undos = patches.flatMap(({ queryKey, change }) => {
    const before = client.getQueryData<object>(queryKey);
    if (!before) return [];
    // Cancel running fetches: their responses would overwrite the optimistic update.
    void client.cancelQueries({ queryKey, exact: true });
    client.setQueryData(queryKey, { ...before, ...change(before as never) });
    return () => client.setQueryData(queryKey, (current) => current && before);
  });
  return () => undos.forEach((undo) => undo());
}

/** Optimistic updates whose requests are still running, in the order of sending. */
const pendingUpdates = new Set<{ patches: Patch[]; undo: () => void }>();
/** Queries to refetch after a failure: a request without a response may still have succeeded. */
const unconfirmedKeys: QueryKey[] = [];

// Sign-out: a later rollback would write the previous user's data into the next user's cache.
userLeftListeners.add(() => pendingUpdates.clear());

/**
 * Optimistic update: patches the cache, sends the request, and rolls back only its own patches on failure. The
 * requests must finish in the order of sending.
 */
export async function runOptimistically(
  client: QueryClient,
  patches: Patch[],
  request: () => Promise<unknown>,
) {
  const update = { patches, undo: applyPatches(client, patches) };
  pendingUpdates.add(update);
  try {
    await request();
  } catch (failure) {
    if (!pendingUpdates.has(update)) throw failure;
    // Later updates were made on top of this one: undo all, then apply the others again.
    [...pendingUpdates].reverse().forEach(({ undo }) => undo());
    for (const later of pendingUpdates)
      if (later !== update) later.undo = applyPatches(client, later.patches);
    unconfirmedKeys.push(...patches.map(({ queryKey }) => queryKey));
    throw failure;
  } finally {
    pendingUpdates.delete(update);
    // Refetch only when no request is running: an earlier response would lack the running changes.
    if (pendingUpdates.size === 0) {
      unconfirmedKeys
        .splice(0)
        .forEach((queryKey) => void client.invalidateQueries({ queryKey, exact: true }));
    }
  }
}

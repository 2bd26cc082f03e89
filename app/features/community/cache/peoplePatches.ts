import type { QueryClient, QueryKey } from '@tanstack/react-query';

import type { CommunityProfileResponse, CommunityUserResponse } from '@/api/community/userRecords';
import { userLeftListeners } from '@/services/auth/sessionListeners';

import {
  communityProfileFollowersQueryOptions,
  communityProfileFollowingsQueryOptions,
} from '../memberQueries';
import { getMyCommunityProfileQueryKey, getUseFindCommunityUserQueryKey } from '../profileQueries';

/** A change of one cached entry. */
export type Patch = { queryKey: QueryKey; change: (data: never) => object };

const patch = <Data>(queryKey: QueryKey, change: (data: Data) => Partial<Data>): Patch => ({
  queryKey,
  change,
});

const add = (count: number | undefined, step: number) => Math.max((count ?? 0) + step, 0);

const dropFromList = (queryKey: QueryKey, memberId: string) =>
  patch<{ data: { id: string }[] }>(queryKey, ({ data }) => ({
    data: data.filter(({ id }) => id !== memberId),
  }));

/** The user follows a member, or no longer does. */
export function getFollowingPatches(memberId: string, isFollow: boolean): Patch[] {
  const step = isFollow ? 1 : -1;
  return [
    ...(isFollow ? [] : [dropFromList(communityProfileFollowingsQueryOptions().queryKey, memberId)]),
    patch<CommunityProfileResponse>(getMyCommunityProfileQueryKey(), (me) => ({
      amountFollowings: add(me.amountFollowings, step),
    })),
    patch<CommunityUserResponse>(getUseFindCommunityUserQueryKey(memberId), (member) =>
      !!member.isFollow === isFollow ? {} : { isFollow, amountFollowers: add(member.amountFollowers, step) },
    ),
  ];
}

/** A member no longer follows the user. */
export const getFollowerRemovalPatches = (memberId: string): Patch[] => [
  dropFromList(communityProfileFollowersQueryOptions().queryKey, memberId),
  patch<CommunityProfileResponse>(getMyCommunityProfileQueryKey(), (me) => ({
    amountFollowers: add(me.amountFollowers, -1),
  })),
];

/** Changes those entries that are cached. Gives the way to put back what they held. */
function applyPatches(client: QueryClient, patches: Patch[]): () => void {
  const undos = patches.flatMap(({ queryKey, change }) => {
    const before = client.getQueryData<object>(queryKey);
    if (!before) return [];
    // An older answer must not land on the patch.
    void client.cancelQueries({ queryKey, exact: true });
    client.setQueryData(queryKey, { ...before, ...change(before as never) });
    return () => client.setQueryData(queryKey, (current) => current && before);
  });
  return () => undos.forEach((undo) => undo());
}

/** What is shown ahead of the service's answer, in the order in which it was sent. */
const unanswered = new Set<{ patches: Patch[]; undo: () => void }>();
/** The entries of failed requests: one without an answer may have arrived all the same. */
const unconfirmedKeys: QueryKey[] = [];

// Taken back later, a change would put its user's profile in the place of the next one's.
userLeftListeners.add(() => unanswered.clear());

/** Shows a request's effect at once, and takes that alone back when it fails. Requests must end in their order. */
export async function showAhead(client: QueryClient, patches: Patch[], request: () => Promise<unknown>) {
  const shown = { patches, undo: applyPatches(client, patches) };
  unanswered.add(shown);
  try {
    await request();
  } catch (failure) {
    if (!unanswered.has(shown)) throw failure;
    // The later changes lie on top of this one.
    [...unanswered].reverse().forEach(({ undo }) => undo());
    for (const later of unanswered) if (later !== shown) later.undo = applyPatches(client, later.patches);
    unconfirmedKeys.push(...patches.map(({ queryKey }) => queryKey));
    throw failure;
  } finally {
    unanswered.delete(shown);
    // Read any earlier, the entries would lack the changes that are still on their way.
    if (unanswered.size === 0) {
      unconfirmedKeys
        .splice(0)
        .forEach((queryKey) => void client.invalidateQueries({ queryKey, exact: true }));
    }
  }
}

import type { QueryClient, QueryKey } from '@tanstack/react-query';

import type { CommunityProfileResponse, CommunityUserResponse } from '@/api/community/userRecords';

import {
  communityProfileFollowersQueryOptions,
  communityProfileFollowingsQueryOptions,
} from '../memberQueries';
import { getMyCommunityProfileQueryKey, getUseFindCommunityUserQueryKey } from '../profileQueries';

/** Changes a cached entry, if there is one. Gives the way to take the change back and read the entry anew. */
function patch<Data>(client: QueryClient, queryKey: QueryKey, change: (data: Data) => Partial<Data>) {
  const before = client.getQueryData<Data>(queryKey);
  if (!before) return () => undefined;
  // An older answer must not land on the patch.
  void client.cancelQueries({ queryKey, exact: true });
  client.setQueryData(queryKey, { ...before, ...change(before) });
  return () => {
    client.setQueryData(queryKey, (current) => current && before);
    void client.invalidateQueries({ queryKey, exact: true });
  };
}

const add = (count: number | undefined, step: number) => Math.max((count ?? 0) + step, 0);

const dropFromList = (client: QueryClient, queryKey: QueryKey, memberId: string) =>
  patch<{ data: { id: string }[] }>(client, queryKey, ({ data }) => ({
    data: data.filter(({ id }) => id !== memberId),
  }));

const together = (undos: (() => void)[]) => () => undos.forEach((undo) => undo());

/** Shows at once that the user follows a member, or no longer does. Gives the way to undo it. */
export function showFollowing(client: QueryClient, memberId: string, isFollow: boolean): () => void {
  const step = isFollow ? 1 : -1;
  return together([
    ...(isFollow ? [] : [dropFromList(client, communityProfileFollowingsQueryOptions().queryKey, memberId)]),
    patch<CommunityProfileResponse>(client, getMyCommunityProfileQueryKey(), (me) => ({
      amountFollowings: add(me.amountFollowings, step),
    })),
    patch<CommunityUserResponse>(client, getUseFindCommunityUserQueryKey(memberId), (member) =>
      !!member.isFollow === isFollow ? {} : { isFollow, amountFollowers: add(member.amountFollowers, step) },
    ),
  ]);
}

/** Shows at once that a member no longer follows the user. Gives the way to undo it. */
export const showFollowerRemoved = (client: QueryClient, memberId: string): (() => void) =>
  together([
    dropFromList(client, communityProfileFollowersQueryOptions().queryKey, memberId),
    patch<CommunityProfileResponse>(client, getMyCommunityProfileQueryKey(), (me) => ({
      amountFollowers: add(me.amountFollowers, -1),
    })),
  ]);

import { type QueryClient, type QueryFilters, useMutation, useQueryClient } from '@tanstack/react-query';

import type { CommunityPostResponse } from '@/api/community/postRecords';
import { AnalyticsCommunityEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { PostV3Api } from '@/services/backend/registry/community';
import { whileOnline } from '@/services/query/whileOnline';

import { getPostByIdQueryKey, getPostLikeUsersQueryKey, getPostsListQueryKey } from '../postQueries';
import { getCommunitySearchQueryKey } from '../searchQueries';
import { createPressLedger } from './createPressLedger';
import { setOptimisticPaginatedQueryData } from './pagedPatches';

const lists: QueryFilters[] = [
  { queryKey: getCommunitySearchQueryKey('post') },
  { queryKey: getPostsListQueryKey() },
];
const shownLists = lists.map((list): QueryFilters => ({ ...list, type: 'active' }));
const getPostEntry = (postId: string) => ({ queryKey: getPostByIdQueryKey(postId), exact: true });

const likes = createPressLedger<boolean>();

/** Tells whether any heart has changed: a double tap also asks for the like that a post has already. */
function showLike(client: QueryClient, postId: string, isLike: boolean): boolean {
  let hasChanged = false;
  const patch = (post: CommunityPostResponse) => {
    if (post.id !== postId || !!post.isLike === isLike) return undefined;
    hasChanged = true;
    return { isLike, amountLikes: (post.amountLikes ?? 0) + (isLike ? 1 : -1) };
  };
  shownLists.forEach((entries) => setOptimisticPaginatedQueryData(client, entries, patch));
  client.setQueryData<CommunityPostResponse>(
    getPostByIdQueryKey(postId),
    (post) => post && { ...post, ...patch(post) },
  );
  return hasChanged;
}

/** Its variable is the wanted state. The heart follows at once; of quick presses the last one holds. */
export function usePostLikeOptimisticMutation(postId: string) {
  const client = useQueryClient();
  return useMutation({
    // Without a key, a row that is reused for another post would hand that post to its waiting presses.
    mutationKey: ['community', 'like', postId],
    scope: { id: `community-like-${postId}` },
    onMutate: async (isLike: boolean) => {
      // An older answer must not land on the patch.
      await Promise.allSettled(
        [...shownLists, getPostEntry(postId)].map((entries) => client.cancelQueries(entries)),
      );
      likes.open(postId, showLike(client, postId, isLike) ? !isLike : isLike);
    },
    mutationFn: async (isLike) => {
      void trackAnalyticsEvent(isLike ? AnalyticsCommunityEnum.LikePost : AnalyticsCommunityEnum.UnlikePost);
      if (isLike) await PostV3Api.communityPostV3ControllerSetLike(postId);
      else await PostV3Api.communityPostV3ControllerRemoveLike(postId);
    },
    onSettled: async (_answer, failure, isLike) => {
      const held = likes.settle(postId, failure ? undefined : isLike);
      if (held === undefined) return;
      showLike(client, postId, held);

      // Lists that came now would lack the likes of other posts that are still on their way.
      const outdated = [
        getPostEntry(postId),
        { queryKey: getPostLikeUsersQueryKey(postId) },
        ...(likes.isEmpty() ? lists : []),
      ];
      await whileOnline(Promise.all(outdated.map((entries) => client.invalidateQueries(entries))));
    },
  });
}

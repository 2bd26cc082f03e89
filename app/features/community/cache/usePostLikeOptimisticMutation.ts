import { type QueryClient, type QueryFilters, useMutation, useQueryClient } from '@tanstack/react-query';

import type { CommunityPostResponse } from '@/api/community/postRecords';
import { AnalyticsCommunityEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { PostV3Api } from '@/services/backend/registry/community';
import { whileOnline } from '@/services/query/whileOnline';

import { getPostByIdQueryKey, getPostLikeUsersQueryKey, getPostsListQueryKey } from '../postQueries';
import { getCommunitySearchQueryKey } from '../searchQueries';
import { setOptimisticPaginatedQueryData } from './pagedPatches';

const lists: QueryFilters[] = [
  { queryKey: getCommunitySearchQueryKey('post') },
  { queryKey: getPostsListQueryKey() },
];
const shownLists = lists.map((list): QueryFilters => ({ ...list, type: 'active' }));
const getPostEntry = (postId: string) => ({ queryKey: getPostByIdQueryKey(postId), exact: true });

/** By post: how many presses the service has yet to answer, and what it is known to hold. */
const unanswered = new Map<string, { presses: number; isLiked: boolean }>();

function showLike(client: QueryClient, postId: string, isLike: boolean): void {
  const patch = (post: CommunityPostResponse) =>
    post.id === postId && !!post.isLike !== isLike
      ? { isLike, amountLikes: (post.amountLikes ?? 0) + (isLike ? 1 : -1) }
      : undefined;
  shownLists.forEach((entries) => setOptimisticPaginatedQueryData(client, entries, patch));
  client.setQueryData<CommunityPostResponse>(
    getPostByIdQueryKey(postId),
    (post) => post && { ...post, ...patch(post) },
  );
}

/** Its variable is the wanted state. The heart follows at once; of quick presses the last one holds. */
export function usePostLikeOptimisticMutation(postId: string) {
  const client = useQueryClient();
  return useMutation({
    // Without a key, a row that is reused for another post would hand that post to its waiting presses.
    mutationKey: ['community', 'like', postId],
    scope: { id: `community-like-${postId}` },
    onMutate: async (isLike: boolean) => {
      const { presses = 0, isLiked = !isLike } = unanswered.get(postId) ?? {};
      unanswered.set(postId, { presses: presses + 1, isLiked });
      // An older answer must not land on the patch.
      await Promise.allSettled(
        [...shownLists, getPostEntry(postId)].map((entries) => client.cancelQueries(entries)),
      );
      showLike(client, postId, isLike);
    },
    mutationFn: async (isLike) => {
      void trackAnalyticsEvent(isLike ? AnalyticsCommunityEnum.LikePost : AnalyticsCommunityEnum.UnlikePost);
      if (isLike) await PostV3Api.communityPostV3ControllerSetLike(postId);
      else await PostV3Api.communityPostV3ControllerRemoveLike(postId);
    },
    onSettled: async (_answer, failure, isLike) => {
      const state = unanswered.get(postId)!;
      state.presses -= 1;
      if (!failure) state.isLiked = isLike;
      if (state.presses > 0) return;
      unanswered.delete(postId);
      // Without a network no refetch would undo it.
      if (failure) showLike(client, postId, state.isLiked);

      // Lists that came now would lack the likes of other posts that are still on their way.
      const outdated = [
        getPostEntry(postId),
        { queryKey: getPostLikeUsersQueryKey(postId) },
        ...(unanswered.size === 0 ? lists : []),
      ];
      await whileOnline(Promise.all(outdated.map((entries) => client.invalidateQueries(entries))));
    },
  });
}

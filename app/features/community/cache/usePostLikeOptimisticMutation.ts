/*
 * Sends likes and shows them before they are confirmed. The mutation writes to the cached lists
 * and the single post only after success. Until then, `usePostWithPendingLike` finds the pending
 * change by the same mutation key and lays it over the cached post, through the same patch that is
 * stored later.
 */
import { type QueryFilters, useQueryClient } from '@tanstack/react-query';

import type { CommunityPostResponse } from '@/api/community/postRecords';
import { AnalyticsCommunityEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { PostV3Api } from '@/services/backend/registry/community';

import { getPostByIdQueryKey, getPostLikeUsersQueryKey, getPostsListQueryKey } from '../postQueries';
import { getCommunitySearchQueryKey } from '../searchQueries';
import { useOptimisticMutation, usePendingChange } from './optimisticMutation';
import { setOptimisticPaginatedQueryData } from './pagedPatches';

/**
 * Keys without `exact` match by prefix, so these cover the queries whose keys extend them.
 */
const lists: QueryFilters[] = [
  { queryKey: getCommunitySearchQueryKey('post') },
  { queryKey: getPostsListQueryKey() },
];

/**
 * One key per post: taps on the same post wait for each other, while those on different posts run
 * independently.
 */
const getMutationKey = (postId: string) => ['community', 'like', postId];

/** Empty if the post already has this state: a double tap on a liked post must not count twice. */
const getLikePatch = ({ isLike: wasLiked, amountLikes }: CommunityPostResponse, isLike: boolean) =>
  !!wasLiked === isLike ? {} : { isLike, amountLikes: (amountLikes ?? 0) + (isLike ? 1 : -1) };

/** Call `mutate` with the new state: true to like, false to remove the like. */
export function usePostLikeOptimisticMutation(postId: string) {
  const client = useQueryClient();
  const postKey = getPostByIdQueryKey(postId);
  return useOptimisticMutation<boolean>({
    mutationKey: getMutationKey(postId),
    mutationFn: async (isLike) => {
      // Not awaited, so tracking does not delay the like.
      void trackAnalyticsEvent(isLike ? AnalyticsCommunityEnum.LikePost : AnalyticsCommunityEnum.UnlikePost);
      if (isLike) await PostV3Api.communityPostV3ControllerSetLike(postId);
      else await PostV3Api.communityPostV3ControllerRemoveLike(postId);
    },
    queries: [...lists, { queryKey: postKey, exact: true }, { queryKey: getPostLikeUsersQueryKey(postId) }],
    // Only lists with a mounted reader are rewritten. `queries` has no such limit, so the
    // invalidation after the request marks the others as stale too.
    store: (isLike) => {
      lists.forEach((list) =>
        setOptimisticPaginatedQueryData<CommunityPostResponse>(client, { ...list, type: 'active' }, (post) =>
          post.id === postId ? getLikePatch(post, isLike) : undefined,
        ),
      );
      // Without a cached post the updater returns undefined, and React Query then creates no
      // entry.
      client.setQueryData<CommunityPostResponse>(
        postKey,
        (post) => post && { ...post, ...getLikePatch(post, isLike) },
      );
    },
  });
}

/** The post as it will be when the pending like is confirmed. */
export function usePostWithPendingLike(post: CommunityPostResponse): CommunityPostResponse {
  // The newest pending tap counts. On an unliked post with 3 likes, a pending true shows 4. If a
  // false follows, the patch is empty and 3 shows again.
  const isLike = usePendingChange<boolean>(getMutationKey(post.id));
  return isLike === undefined ? post : { ...post, ...getLikePatch(post, isLike) };
}

/*
 * Holds the query keys and hooks that read community posts, their likers, comments and tags. Keys
 * are built from one another, so invalidating a shorter key also reaches the longer ones: a post's
 * key covers its likes and comments, and the base key covers the feeds as well. Posts on a profile
 * hang under that user's key instead. Feeds, likers and profile posts load page by page through
 * pagesOf; comments and tags come in one request.
 */
import { keepPreviousData, queryOptions, useInfiniteQuery, useQuery } from '@tanstack/react-query';

import type { PagedListResponse } from '@/api/client/responses';
import type { CommunityPostTagResponse } from '@/api/community/CommunityPostTagsV3Api';
import type {
  CommunityPostLikeUsersResponse,
  CommunityPostProfileResponse,
  CommunityPostResponse,
} from '@/api/community/postRecords';
import type { RouteId } from '@/navigation/routeId';
import { PostTagsV3Api, PostV3Api } from '@/services/backend/registry/community';
import { pagesOf } from '@/services/query/pagesOf';
import type { PagedQueryOverrides, QueryOverrides } from '@/services/query/queryOverrides';
import { readPage, readRecord } from '@/services/query/responses';

import { getUseFindCommunityUserQueryKey } from './profileQueries';

/**
 * One minute, used for a single post and its likers. The other queries here set no stale time of
 * their own.
 */
const POSTS_STAY_FRESH = 60_000;
const FEED_PAGE = 15;
const LIKERS_PAGE = 10;
const PROFILE_PAGE = 30;
/**
 * Comments are not paged, so this caps what one request brings, counted from the oldest.
 */
const MAX_COMMENTS = 1000;

/**
 * The whole filter becomes part of the query key, so each combination has its own cache entry. A
 * new field enters the key by itself but must also be passed to the request.
 */
export interface PostsListFilter {
  filterTagIds?: string[];
  filterUserIds?: string[];
  filterIsLike?: boolean;
  /** ISO 8601 with the local offset. Excludes later posts, which would shift the pages. */
  feedStartDateTime?: string;
  filterHashtags?: string[];
  disablePinnedPostsInjection?: boolean;
}

export const getBaseCommunityPostsQueryKey = () => ['community', 'posts'] as const;

/** Without a filter: the prefix of all feed keys. */
export const getPostsListQueryKey = (filter?: PostsListFilter) =>
  [...getBaseCommunityPostsQueryKey(), 'list', ...(filter ? [filter] : [])] as const;

/**
 * String() gives 7 and '7' the same cache entry.
 */
export const getPostByIdQueryKey = (id: RouteId) => [...getBaseCommunityPostsQueryKey(), String(id)] as const;

export const getPostLikeUsersQueryKey = (id: RouteId) => [...getPostByIdQueryKey(id), 'likes'] as const;

/** With `parentId`: the replies to that comment. */
export const getPostCommentsQueryKey = (id: RouteId, parentId?: string) =>
  [...getPostByIdQueryKey(id), 'comments', ...(parentId ? [parentId] : [])] as const;

/**
 * Lies outside the base key of posts: invalidating that one does not refresh the posts on a
 * profile.
 */
export const getUserPostsBaseQueryKey = (userId: RouteId) =>
  [...getUseFindCommunityUserQueryKey(userId), 'posts'] as const;

export const getCommunityTagsQueryKey = () => ['community', 'tags'] as const;

/** Shows the posts of the previous filter until those of the new one have loaded. */
export function usePostsListInfinityQuery(
  { pageTake, filterTagIds = [], filterUserIds = [], ...rest }: PostsListFilter & { pageTake?: number },
  options?: PagedQueryOverrides<PagedListResponse<CommunityPostResponse>>,
) {
  // A hashtag filter turns pinned posts off even if the caller did not ask for it; an empty
  // hashtag list does not. Both inputs are in the key, so this derived value need not be.
  const isWithoutPinned = !!rest.disablePinnedPostsInjection || !!rest.filterHashtags?.length;
  // The id lists default to [], so leaving them out and passing empty ones share a key. A failed
  // page is not retried. Options come last and win over these settings.
  return useInfiniteQuery({
    queryKey: getPostsListQueryKey({ filterTagIds, filterUserIds, ...rest }),
    ...pagesOf((skip) =>
      PostV3Api.communityPostV3ControllerFindMany(
        pageTake || FEED_PAGE,
        skip,
        'desc',
        filterTagIds,
        filterUserIds,
        rest.filterIsLike,
        rest.feedStartDateTime,
        isWithoutPinned,
        rest.filterHashtags,
      ),
    ),
    retry: false,
    placeholderData: keepPreviousData,
    ...options,
  });
}

/**
 * The default id keeps the query disabled, so a screen can call the hook before it knows which
 * post to load.
 */
export const usePostByIdQuery = (id: RouteId = '', options?: QueryOverrides<CommunityPostResponse>) =>
  useQuery({
    queryKey: getPostByIdQueryKey(id),
    queryFn: async () => readRecord(await PostV3Api.communityPostV3ControllerFind(String(id))),
    staleTime: POSTS_STAY_FRESH,
    enabled: id !== '',
    ...options,
  });

export const usePostLikeUsersQuery = (
  id: RouteId,
  options?: PagedQueryOverrides<PagedListResponse<CommunityPostLikeUsersResponse>>,
) =>
  useInfiniteQuery({
    queryKey: getPostLikeUsersQueryKey(id),
    ...pagesOf((skip) => PostV3Api.communityPostV3ControllerFindManyLikes(String(id), LIKERS_PAGE, skip)),
    staleTime: POSTS_STAY_FRESH,
    ...options,
  });

/** Comments on a post or, with `parentId`, replies to a comment. The oldest comes first. */
export const getPostCommentsQueryOptions = (id: RouteId, parentId?: string) =>
  queryOptions({
    queryKey: getPostCommentsQueryKey(id, parentId),
    // A falsy parentId is left out here and in the key alike, so both mean the comments on the
    // post itself.
    queryFn: async () =>
      readPage(
        await PostV3Api.communityPostV3ControllerFindManyComments(
          String(id),
          MAX_COMMENTS,
          0,
          'asc',
          parentId || undefined,
        ),
      ).data,
  });

/**
 * The start time closes the key, so the base key of the user's posts matches the lists for all
 * start times.
 */
export const useUserPostsQuery = (
  userId: RouteId = '',
  feedStartDateTime?: string,
  options?: PagedQueryOverrides<PagedListResponse<CommunityPostProfileResponse>>,
) =>
  useInfiniteQuery({
    queryKey: [...getUserPostsBaseQueryKey(userId), feedStartDateTime],
    ...pagesOf((skip) =>
      PostV3Api.communityPostV3ControllerFindManyProfile(
        String(userId),
        PROFILE_PAGE,
        skip,
        'desc',
        feedStartDateTime,
      ),
    ),
    enabled: userId !== '',
    ...options,
  });

/**
 * The tags have a key apart from the posts and stay cached when posts are invalidated.
 */
export const useCommunityTagsQuery = (options?: QueryOverrides<CommunityPostTagResponse[]>) =>
  useQuery({
    queryKey: getCommunityTagsQueryKey(),
    queryFn: async () => readPage(await PostTagsV3Api.communityPostTagV3ControllerFindManyTags(100, 0)).data,
    ...options,
  });

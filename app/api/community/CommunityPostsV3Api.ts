/*
 * Describes the v3 requests for community posts: the feed, single posts, comments, likes and
 * reports. Each entry pairs a compile-time argument tuple, and for some a response type, with the
 * method, path and fields sent at run time. Nothing in the types ties the tuple to the field list,
 * so both must be edited together. `CommunityPostsV2Api` derives its operations from this table,
 * so changes here reach v2 too.
 */
import { defineApi } from '@/api/client/defineApi';
import { json, op, query } from '@/api/client/operation';
import type { PagedListResponse } from '@/api/client/responses';

import type { CommunityPostCommentCreateDto, CommunityPostCommentResponse } from './commentRecords';
import type {
  CommunityPostV3ControllerFindManyCommentsSortCreatedAtEnum,
  CommunityPostV3ControllerFindManyProfileSortCreatedAtEnum,
  CommunityPostV3ControllerFindManySortCreatedAtEnum,
} from './enumerations';
import type {
  CommunityPostCreateDto,
  CommunityPostLikeUsersResponse,
  CommunityPostProfileResponse,
  CommunityPostReportDto,
  CommunityPostResponse,
  CommunityPostUpdateDto,
} from './postRecords';

/**
 * Spread into the longer query lists and passed unchanged for likes. The order, take before skip,
 * matches `pageTake` and `pageSkip` in the tuples.
 */
const page = [query('page[take]'), query('page[skip]')];

/**
 * Shared by the feed and the count of new posts, so that both accept the same filters. The seven
 * entries stand in the order of the seven filter arguments in both tuples; moving one here means
 * moving it there as well. For example, `filterIsLike` is the third argument of the count, but the
 * sixth of the feed, after two page arguments and the sort. Keys that end in `[]` belong to the
 * array arguments.
 */
const feedFilter = [
  query('filter[tagIds][]'),
  query('filter[userIds][]'),
  query('filter[isLike]'),
  query('filter[timeInterval]'),
  query('filter[isDefault]'),
  query('filter[hashtags][]'),
  query('filter[isFollowing]'),
];

/**
 * Several operations share a path and differ only in the method: on `/v3/posts/{id}/like`, POST
 * sets the like and DELETE removes it. Names must keep the prefix `communityPostV3Controller` and
 * paths the part `/v3/`, because the v2 copy replaces exactly these. In the profile list
 * `filterUserId` is the first argument although its query entry is last: TypeScript allows no
 * required tuple element after an optional one.
 */
export class CommunityPostsV3Api extends defineApi('CommunityPostsV3Api', '/community', {
  communityPostV3ControllerCreate: op<[communityPostCreateDto: CommunityPostCreateDto]>(
    'POST',
    '/v3/posts',
    [json('communityPostCreateDto', 'required')],
    'secured',
  ),
  communityPostV3ControllerCreatePostComment: op<
    [id: string, communityPostCommentCreateDto: CommunityPostCommentCreateDto]
  >('POST', '/v3/posts/{id}/comments', [json('communityPostCommentCreateDto', 'required')], 'secured'),
  communityPostV3ControllerDelete: op<[id: string]>('DELETE', '/v3/posts/{id}', [], 'secured'),
  communityPostV3ControllerFind: op<[id: string], CommunityPostResponse>(
    'GET',
    '/v3/posts/{id}',
    [],
    'secured',
  ),
  /**
   * `filterIsDefault` excludes pinned posts. `filterTimeInterval` is the time when the list was opened, so
   * that new posts do not shift its pages.
   */
  communityPostV3ControllerFindMany: op<
    [
      pageTake?: number,
      pageSkip?: number,
      sortCreatedAt?: CommunityPostV3ControllerFindManySortCreatedAtEnum,
      filterTagIds?: string[],
      filterUserIds?: string[],
      filterIsLike?: boolean,
      filterTimeInterval?: Date | string,
      filterIsDefault?: boolean,
      filterHashtags?: string[],
      filterIsFollowing?: boolean,
    ],
    PagedListResponse<CommunityPostResponse>
  >('GET', '/v3/posts', [...page, query('sort[createdAt]'), ...feedFilter], 'secured'),
  /** Without `filterParentId` returns comments on the post, with it replies to that comment. */
  communityPostV3ControllerFindManyComments: op<
    [
      id: string,
      pageTake?: number,
      pageSkip?: number,
      sortCreatedAt?: CommunityPostV3ControllerFindManyCommentsSortCreatedAtEnum,
      filterParentId?: string,
    ],
    PagedListResponse<CommunityPostCommentResponse>
  >(
    'GET',
    '/v3/posts/{id}/comments',
    [...page, query('sort[createdAt]'), query('filter[parentId]')],
    'secured',
  ),
  communityPostV3ControllerFindManyLikes: op<
    [id: string, pageTake?: number, pageSkip?: number],
    PagedListResponse<CommunityPostLikeUsersResponse>
  >('GET', '/v3/posts/{id}/likes', page, 'secured'),
  communityPostV3ControllerFindManyProfile: op<
    [
      filterUserId: string,
      pageTake?: number,
      pageSkip?: number,
      sortCreatedAt?: CommunityPostV3ControllerFindManyProfileSortCreatedAtEnum,
      filterTimeInterval?: Date | string,
    ],
    PagedListResponse<CommunityPostProfileResponse>
  >(
    'GET',
    '/v3/posts/profile',
    [...page, query('sort[createdAt]'), query('filter[timeInterval]'), query('filter[userId]', 'required')],
    'secured',
  ),
  communityPostV3ControllerFindNewPostsCount: op<
    [
      filterTagIds?: string[],
      filterUserIds?: string[],
      filterIsLike?: boolean,
      filterTimeInterval?: Date | string,
      filterIsDefault?: boolean,
      filterHashtags?: string[],
      filterIsFollowing?: boolean,
    ]
  >('GET', '/v3/posts/new/count', feedFilter, 'secured'),
  communityPostV3ControllerRemoveLike: op<[id: string]>('DELETE', '/v3/posts/{id}/like', [], 'secured'),
  communityPostV3ControllerSetLike: op<[id: string]>('POST', '/v3/posts/{id}/like', [], 'secured'),
  communityPostV3ControllerSetPostReport: op<[id: string, communityPostReportDto: CommunityPostReportDto]>(
    'POST',
    '/v3/posts/{id}/report',
    [json('communityPostReportDto', 'required')],
    'secured',
  ),
  communityPostV3ControllerUnattachedPost: op<[id: string]>(
    'POST',
    '/v3/posts/{id}/unattached',
    [],
    'secured',
  ),
  communityPostV3ControllerUpdate: op<[id: string, communityPostUpdateDto: CommunityPostUpdateDto]>(
    'PATCH',
    '/v3/posts/{id}',
    [json('communityPostUpdateDto', 'required')],
    'secured',
  ),
}) {}

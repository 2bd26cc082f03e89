/*
 * Describes the v3 requests with which a member reads and edits their own profile, manages
 * followers and followings, and blocks or reports others. The own profile needs no id in its path.
 * Blocking and reporting put the other member's id in the path, whereas the follow operations send
 * it in the JSON body. That body differs by direction: `followId` for somebody the user follows,
 * `followerId` for somebody who follows the user. Reading the profile may give null, so callers
 * must handle that before they use its fields. `CommunityProfileApi` derives v1 from this table.
 */
import { defineApi } from '@/api/client/defineApi';
import { json, op, query } from '@/api/client/operation';
import type { PagedListResponse } from '@/api/client/responses';

import type {
  CommunityProfileFollowerDto,
  CommunityProfileFollowingDto,
  CommunityProfileFollowingResponse,
  CommunityProfileReportDto,
  CommunityProfileResponse,
  CommunityProfileUpdateDto,
} from './userRecords';

/**
 * Used as it stands by both the follower and the following list. Its order matches their tuples,
 * `pageTake` and then `pageSkip`, so a field added here needs an argument in both.
 */
const page = [query('page[take]'), query('page[skip]')];

/** The user's own profile, following and blocking. `id` is the community user id of the other member. */
export class CommunityProfileV3Api extends defineApi('CommunityProfileV3Api', '/community', {
  communityProfileV3ControllerAddFollowing: op<[communityProfileFollowingDto: CommunityProfileFollowingDto]>(
    'POST',
    '/v3/profile/followings/add',
    [json('communityProfileFollowingDto', 'required')],
    'secured',
  ),
  communityProfileV3ControllerAddProfileToBlackList: op<[id: string]>(
    'POST',
    '/v3/profile/{id}/add-to-blacklist',
    [],
    'secured',
  ),
  communityProfileV3ControllerAgreeWithPolicy: op('POST', '/v3/profile/agree-with-policy', [], 'secured'),
  communityProfileV3ControllerCreateUnbanRequestProfile: op(
    'POST',
    '/v3/profile/unban-profile-request',
    [],
    'secured',
  ),
  communityProfileV3ControllerFind: op<[], CommunityProfileResponse | null>(
    'GET',
    '/v3/profile',
    [],
    'secured',
  ),
  communityProfileV3ControllerFollowers: op<
    [pageTake?: number, pageSkip?: number],
    PagedListResponse<CommunityProfileFollowingResponse>
  >('GET', '/v3/profile/followers', page, 'secured'),
  communityProfileV3ControllerFollowings: op<
    [pageTake?: number, pageSkip?: number],
    PagedListResponse<CommunityProfileFollowingResponse>
  >('GET', '/v3/profile/followings', page, 'secured'),
  communityProfileV3ControllerRemoveFollower: op<[communityProfileFollowerDto: CommunityProfileFollowerDto]>(
    'POST',
    '/v3/profile/followers/remove',
    [json('communityProfileFollowerDto', 'required')],
    'secured',
  ),
  communityProfileV3ControllerRemoveFollowing: op<
    [communityProfileFollowingDto: CommunityProfileFollowingDto]
  >('POST', '/v3/profile/followings/remove', [json('communityProfileFollowingDto', 'required')], 'secured'),
  communityProfileV3ControllerRemoveProfileFromBlackList: op<[id: string]>(
    'POST',
    '/v3/profile/{id}/remove-from-blacklist',
    [],
    'secured',
  ),
  communityProfileV3ControllerSetProfileReport: op<
    [id: string, communityProfileReportDto: CommunityProfileReportDto]
  >('POST', '/v3/profile/{id}/set-report', [json('communityProfileReportDto', 'required')], 'secured'),
  communityProfileV3ControllerUpdate: op<[communityProfileUpdateDto: CommunityProfileUpdateDto]>(
    'PATCH',
    '/v3/profile',
    [json('communityProfileUpdateDto', 'required')],
    'secured',
  ),
}) {}

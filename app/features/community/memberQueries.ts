import { queryOptions, useMutation, useQuery } from '@tanstack/react-query';

import type { PagedListResponse } from '@/api/client/responses';
import type { CommunityBackground } from '@/api/community/mediaRecords';
import type {
  CommunityProfileFollowerDto,
  CommunityProfileFollowingDto,
  CommunityProfileReportDto,
  CommunityProfileReportReasonResponse,
  CommunityUserResponse,
} from '@/api/community/userRecords';
import type { RouteId } from '@/navigation/routeId';
import {
  CommunityProfileV3Api as ProfileApi,
  CommunityUsersApi,
  CommunityV3Api,
  ProfileReportReasonApi,
} from '@/services/backend/registry/community';
import type { QueryOverrides } from '@/services/query/queryOverrides';
import { readPage, readRecord } from '@/services/query/responses';

import {
  getBaseCommunityProfileQueryKey,
  getUseFindCommunityUserQueryKey,
  PROFILES_STAY_FRESH,
} from './profileQueries';

export const getFollowersBaseQueryKey = () => ['community-followers/all'] as const;
export const getFollowingsBaseQueryKey = () => ['community-followings/all'] as const;

export const useCommunityProfileByIdQuery = (id: RouteId, options?: QueryOverrides<CommunityUserResponse>) =>
  useQuery({
    queryKey: getUseFindCommunityUserQueryKey(id),
    queryFn: async () => readRecord(await CommunityUsersApi.communityUserControllerFind(String(id))),
    staleTime: PROFILES_STAY_FRESH,
    ...options,
  });

export const communityProfileFollowersQueryOptions = (take = 100, skip = 0) =>
  queryOptions({
    queryKey: [...getFollowersBaseQueryKey(), take, skip],
    queryFn: async () => readPage(await ProfileApi.communityProfileV3ControllerFollowers(take, skip)),
  });

export const communityProfileFollowingsQueryOptions = (take = 100, skip = 0) =>
  queryOptions({
    queryKey: [...getFollowingsBaseQueryKey(), take, skip],
    queryFn: async () => readPage(await ProfileApi.communityProfileV3ControllerFollowings(take, skip)),
  });

/** Default background images for profiles. */
export const useCommunityProfileBGsQuery = (options?: QueryOverrides<CommunityBackground[]>) =>
  useQuery({
    queryKey: ['community', 'backgrounds'],
    queryFn: async () =>
      readPage(await CommunityV3Api.communityV3ControllerGetDefaultBackgrounds(10, 0)).data,
    ...options,
  });

export const useCommunityProfileReasonsQuery = (
  options?: QueryOverrides<PagedListResponse<CommunityProfileReportReasonResponse>>,
) =>
  useQuery({
    queryKey: [...getBaseCommunityProfileQueryKey(), 'reports'],
    queryFn: async () =>
      readPage(await ProfileReportReasonApi.communityProfileReportReasonControllerFindMany()),
    ...options,
  });

const useRequest = <Variables>(request: (variables: Variables) => Promise<{ data: unknown }>) =>
  useMutation({
    mutationFn: async (variables: Variables) => (await request(variables)).data,
    // Sends requests one after the other, so that after a quick follow and unfollow the last one wins.
    scope: { id: 'community-members' },
  });

export const useCommunityProfileAddFollowingMutation = () =>
  useRequest((body: CommunityProfileFollowingDto) =>
    ProfileApi.communityProfileV3ControllerAddFollowing(body),
  );

export const useCommunityProfileRemoveFollowingMutation = () =>
  useRequest((body: CommunityProfileFollowingDto) =>
    ProfileApi.communityProfileV3ControllerRemoveFollowing(body),
  );

export const useCommunityProfileRemoveFollowerMutation = () =>
  useRequest((body: CommunityProfileFollowerDto) =>
    ProfileApi.communityProfileV3ControllerRemoveFollower(body),
  );

export const useCommunityProfileAddToBlackListMutation = () =>
  useRequest((id: string) => ProfileApi.communityProfileV3ControllerAddProfileToBlackList(id));

export const useCommunityProfileRemoveFromBlackListMutation = () =>
  useRequest((id: string) => ProfileApi.communityProfileV3ControllerRemoveProfileFromBlackList(id));

export const useCommunityProfileSetReportMutation = () =>
  useRequest((report: { id: string; communityProfileReportDto: CommunityProfileReportDto }) =>
    ProfileApi.communityProfileV3ControllerSetProfileReport(report.id, report.communityProfileReportDto),
  );

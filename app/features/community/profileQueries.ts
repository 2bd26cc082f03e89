import { queryOptions, useQuery } from '@tanstack/react-query';

import type { RouteId } from '@/navigation/routeId';
import { CommunityProfileV3Api } from '@/services/backend/registry/community';
import { readRecord } from '@/services/query/responses';

export const PROFILES_STAY_FRESH = 15 * 60_000;

export const getBaseCommunityProfileQueryKey = () => ['community', 'profile'] as const;

export const getMyCommunityProfileQueryKey = () => [...getBaseCommunityProfileQueryKey(), 'me'] as const;

export const getUseFindCommunityUserQueryKey = (id: RouteId) =>
  [...getBaseCommunityProfileQueryKey(), String(id)] as const;

/** Rejects for guests and for users without a community profile. */
export async function fetchCommunityProfile() {
  return readRecord(await CommunityProfileV3Api.communityProfileV3ControllerFind());
}

export const myCommunityProfileQuery = queryOptions({
  queryKey: getMyCommunityProfileQueryKey(),
  queryFn: fetchCommunityProfile,
  staleTime: PROFILES_STAY_FRESH,
});

export const useMyCommunityProfileQuery = (options?: Partial<typeof myCommunityProfileQuery>) =>
  useQuery({ ...myCommunityProfileQuery, ...options });

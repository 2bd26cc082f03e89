import { queryOptions, useQuery } from '@tanstack/react-query';

import { CommunityProfileV3Api } from '@/services/backend/registry/community';
import { readRecord } from '@/services/query/answers';

export const getMyCommunityProfileQueryKey = () => ['community', 'profile', 'me'] as const;

/** Key of another member's profile. */
export const getUseFindCommunityUserQueryKey = (id: string) => ['community', 'profile', id] as const;

/** The user's own community profile; fails for a guest and for a user without one. */
export async function fetchCommunityProfile() {
  return readRecord(await CommunityProfileV3Api.communityProfileV3ControllerFind());
}

export const myCommunityProfileQuery = queryOptions({
  queryKey: getMyCommunityProfileQueryKey(),
  queryFn: fetchCommunityProfile,
  staleTime: 15 * 60_000,
});

export const useMyCommunityProfileQuery = (options?: Partial<typeof myCommunityProfileQuery>) =>
  useQuery({ ...myCommunityProfileQuery, ...options });

import { useQuery, type UseQueryOptions } from '@tanstack/react-query';

import type { ProfileResponse } from '@/api/users/ProfileApi';
import { ProfileApi } from '@/services/backend/registry/users';
import { readRecord } from '@/services/query/answers';

export const getUserProfileQueryKey = () => ['profile', 'personal'] as const;

export function useProfileQuery(options?: Partial<UseQueryOptions<ProfileResponse>>) {
  return useQuery<ProfileResponse>({
    queryKey: getUserProfileQueryKey(),
    queryFn: async () => readRecord(await ProfileApi.profileControllerFind()),
    ...options,
  });
}

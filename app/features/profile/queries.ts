import { keepPreviousData, useInfiniteQuery, useQuery, useQueryClient } from '@tanstack/react-query';

import type { PagedListResponse } from '@/api/client/responses';
import type { UserCertificateResponse } from '@/api/users/certificateRecords';
import { UserCertificateStatusEnum } from '@/api/users/enumerations';
import type { InviteLinkResponse } from '@/api/users/InviteLinksApi';
import type { ProfileResponse, ReferralCodeResponse } from '@/api/users/ProfileApi';
import type { UserPrivilegeCodeResponse, UserPrivilegeCodesResponse } from '@/api/users/UserPrivilegesApi';
import {
  InviteApi,
  ProfileApi,
  UserCertificatesApi,
  UserPrivilegesApi,
} from '@/services/backend/registry/users';
import { pagesOf } from '@/services/query/pagesOf';
import type { PagedQueryOverrides, QueryOverrides } from '@/services/query/queryOverrides';
import { readRecord } from '@/services/query/responses';
import { storage } from '@/services/storage/storage';

const PAGE_SIZE = 10;

export const getUserProfileQueryKey = () => ['profile', 'personal'] as const;

export const useProfileQuery = (options?: QueryOverrides<ProfileResponse>) =>
  useQuery<ProfileResponse>({
    queryKey: getUserProfileQueryKey(),
    queryFn: async () => readRecord(await ProfileApi.profileControllerFind()),
    ...options,
  });

export const useGetUserReferralCodeQuery = (options?: QueryOverrides<ReferralCodeResponse>) =>
  useQuery<ReferralCodeResponse>({
    queryKey: ['referral', 'code'],
    queryFn: async () => readRecord(await ProfileApi.profileControllerFindReferalCode()),
    ...options,
  });

/** The backend makes the code when it is first asked for. */
export const useUserGetInvationCodeQuery = (options?: QueryOverrides<InviteLinkResponse>) =>
  useQuery<InviteLinkResponse>({
    queryKey: ['user', 'invitationCode'],
    queryFn: async () => readRecord(await InviteApi.userInviteLinkControllerFindOrCreate()),
    ...options,
  });

export const getCertificatesQueryKey = () => ['certificates'] as const;

export const useCertificatesQuery = (
  options?: PagedQueryOverrides<PagedListResponse<UserCertificateResponse>>,
) =>
  useInfiniteQuery({
    queryKey: getCertificatesQueryKey(),
    ...pagesOf((skip) => UserCertificatesApi.userCertificateControllerFindMany(PAGE_SIZE, skip)),
    ...options,
  });

/** Key in the general store: true once the certificate's animation has been shown. */
export const getCertificateASKey = (id: string | number) => `certificate-${id}`;

/**
 * Whether the certificate's animation is still to be shown. While the answer for another certificate is worked
 * out, the last one stands in for it: `isPlaceholderData` tells.
 */
export const useStartAnimationCertificateQuery = (
  certificate: Pick<UserCertificateResponse, 'id' | 'status'> | undefined,
  options?: QueryOverrides<boolean>,
) =>
  useQuery<boolean>({
    queryKey: [...getCertificatesQueryKey(), 'animation', certificate?.id ?? 'unknown'],
    queryFn: () =>
      certificate?.status === UserCertificateStatusEnum.Await &&
      !storage.general.getBoolean(getCertificateASKey(certificate.id)),
    enabled: !!certificate,
    placeholderData: certificate && keepPreviousData,
    networkMode: 'always',
    // A "true" that outlived its screen would play the animation again.
    gcTime: 0,
    ...options,
  });

const PRIVILEGES_KEY = ['privileges'] as const;

export const usePrivilegesInfiniteQuery = (
  options?: PagedQueryOverrides<PagedListResponse<UserPrivilegeCodesResponse>>,
) =>
  useInfiniteQuery({
    queryKey: PRIVILEGES_KEY,
    ...pagesOf((skip) => UserPrivilegesApi.userPrivilegeControllerFindMany(PAGE_SIZE, skip)),
    ...options,
  });

/** Has the code of a privilege issued, or reads the one issued before. */
export function usePrivilegeGenerateQuery(
  typeId: string,
  options?: QueryOverrides<UserPrivilegeCodeResponse>,
) {
  const client = useQueryClient();
  return useQuery<UserPrivilegeCodeResponse>({
    queryKey: [...PRIVILEGES_KEY, typeId],
    queryFn: async () => {
      const code = readRecord(await UserPrivilegesApi.userPrivilegeControllerFind(typeId));
      // The list alone: this query's key begins the same, and it would start itself again without end.
      void client.invalidateQueries({ queryKey: PRIVILEGES_KEY, exact: true });
      return code;
    },
    ...options,
  });
}

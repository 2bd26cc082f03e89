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

/** The backend creates the code on the first request. */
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

/** Storage key: true when the certificate's animation has been shown. */
export const getCertificateASKey = (id: string | number) => `certificate-${id}`;

/**
 * Whether to play the certificate's animation. After a change of the certificate, the previous result is returned
 * first, with `isPlaceholderData`.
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
    // No cache: an old "true" would play the animation again on the next visit.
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

/** The first request issues the code of a privilege; later ones return the same code. */
export function usePrivilegeGenerateQuery(
  typeId: string,
  options?: QueryOverrides<UserPrivilegeCodeResponse>,
) {
  const client = useQueryClient();
  return useQuery<UserPrivilegeCodeResponse>({
    queryKey: [...PRIVILEGES_KEY, typeId],
    queryFn: async () => {
      const code = readRecord(await UserPrivilegesApi.userPrivilegeControllerFind(typeId));
      // `exact`: this query's own key has the same prefix, so it would refetch itself endlessly.
      void client.invalidateQueries({ queryKey: PRIVILEGES_KEY, exact: true });
      return code;
    },
    ...options,
  });
}

import type { QueryClient } from '@tanstack/react-query';

import {
  fetchCommunityProfile,
  getMyCommunityProfileQueryKey,
  getUseFindCommunityUserQueryKey,
} from '@/features/community/profileQueries';
import { navigateWhenUnblocked } from '@/navigation/navigateWhenUnblocked';
import { openTarget } from '@/navigation/openTarget';
import { CommunityUsersApi } from '@/services/backend/registry/community';
import { getServiceMessage } from '@/services/errors/extractErrorMessage';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';
import { queueDialog } from '@/ui/kit/actionModal/queueDialog';

/** Stores who has invited the user. The sign-up screen reads it. */
function rememberInviter(code: string, userId?: string): void {
  const { general } = storage;
  general.set(GeneralStorageKeysEnum.REFERRER_CODE, code);
  if (userId) general.set(GeneralStorageKeysEnum.REFERRER_ID, userId);
  // Otherwise the code would be sent with the inviter of an earlier link.
  else general.delete(GeneralStorageKeysEnum.REFERRER_ID);
}

async function fetchOwnProfile(client: QueryClient) {
  const profile = await fetchCommunityProfile();
  client.setQueryData(getMyCommunityProfileQueryKey(), profile);
  return profile;
}

async function fetchInviter(client: QueryClient, profileId: string) {
  const { data } = await CommunityUsersApi.communityUserControllerFind(profileId);
  client.setQueryData(getUseFindCommunityUserQueryKey(profileId), data);
}

function showInviterIsMissing(failure?: unknown): void {
  void queueDialog({
    variant: 'error',
    title: localizedStrings.community.profile.notFound,
    text: getServiceMessage(failure),
    buttonText: localizedStrings.common.close,
  });
}

/** An invitation opens the sign-up for a guest, and the inviter's profile for a member. */
export async function handleReferralCampaign(
  code: string,
  inviterUserId: string | undefined,
  inviterProfileId: string | undefined,
  client: QueryClient,
): Promise<void> {
  rememberInviter(code, inviterUserId);
  if (!storage.getAccessToken()) {
    await navigateWhenUnblocked(() => openTarget('SignUp'));
    return;
  }

  const inviter = inviterProfileId
    ? fetchInviter(client, inviterProfileId).then(
        () => ({ isFound: true, failure: undefined }),
        (failure: unknown) => ({ isFound: false, failure }),
      )
    : undefined;
  const ownProfile = await fetchOwnProfile(client).catch(() => undefined);
  if (!ownProfile) {
    await navigateWhenUnblocked(() => openTarget('Tabs', { screen: 'Community' }));
    return;
  }
  const { isFound = false, failure } = (await inviter) ?? {};
  if (!isFound || !inviterProfileId) {
    showInviterIsMissing(failure);
    return;
  }
  await navigateWhenUnblocked(() => {
    if (ownProfile.id === inviterProfileId) openTarget('CommunityMyProfile');
    else openTarget('CommunityProfile', { id: inviterProfileId });
  });
}

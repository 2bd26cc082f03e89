import { useQueryClient } from '@tanstack/react-query';

import type { ProfileResponse, ProfileUpdateDto } from '@/api/users/ProfileApi';
import type { IdentityTraits } from '@/services/auth/identity/identityTypes';
import { IDPClientApi } from '@/services/auth/identity/IDPClientApi';
import { ProfileApi } from '@/services/backend/registry/users';
import { isRefusal } from '@/services/errors/isRefusal';
import { aLogger } from '@/services/logger/aLogger';

import { getUserProfileQueryKey } from '../queries';
import { useRefreshUserTraits } from '../useRefreshUserTraits';
import type { PersonalValues } from './personalValues';
import { hasChanges } from './pickChanged';
import { UnloadedRecordError } from './saveErrors';

/** Returns a function that saves changed fields in the identity and the users service in parallel. */
export function usePersonalWrites(profile: ProfileResponse | undefined) {
  const client = useQueryClient();
  const refreshUserTraits = useRefreshUserTraits();

  const writeIdentity = async (traits: IdentityTraits) => {
    if (!hasChanges(traits)) return;
    try {
      await IDPClientApi.patchIdentity(traits);
    } catch (cause) {
      aLogger.warn(new Error('Warning: error on patching identity', { cause }));
      // No response: the change may have been saved, so refresh the token.
      if (!isRefusal(cause)) void refreshUserTraits();
      throw cause;
    }
    // Also after a 204 (no change): an earlier request has saved the data, and the token is outdated.
    await refreshUserTraits();
  };

  const writeProfile = async (update: ProfileUpdateDto) => {
    try {
      await ProfileApi.profileControllerUpdate(update);
    } finally {
      void client.invalidateQueries({ queryKey: getUserProfileQueryKey() });
    }
  };

  return (changes: Partial<PersonalValues>): Promise<void>[] => {
    const { firstName, lastName, middleName, email, username } = changes;
    const traits = { first_name: firstName, last_name: lastName, middle_name: middleName, email, username };
    const identity = writeIdentity(traits);

    const { gender, birthDate, photoId, aboutMe } = changes;
    const update = { gender: gender ?? undefined, birthDate: birthDate ?? undefined, photoId, aboutMe };
    if (!hasChanges(update)) return [identity];
    // The stored values have not loaded, so the user cannot know what would be overwritten.
    if (!profile) return [identity.then(() => Promise.reject(new UnloadedRecordError()))];
    return [identity, writeProfile(update)];
  };
}

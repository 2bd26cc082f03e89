import { useQueryClient } from '@tanstack/react-query';

import type { ProfileResponse } from '@/api/users/ProfileApi';
import type { IdentityTraits } from '@/services/auth/identity/identityTypes';
import { IDPClientApi } from '@/services/auth/identity/IDPClientApi';
import { ProfileApi } from '@/services/backend/registry/users';
import { aLogger } from '@/services/logger/aLogger';

import { getUserProfileQueryKey } from '../queries';
import { useRefreshUserTraits } from '../useRefreshUserTraits';
import type { IdentityValues, PersonalValues, ProfileValues } from './personalValues';
import { UnloadedRecordError } from './saveErrors';

const NOTHING_CHANGED = 204;

export const getIdentityTraits = (values: IdentityValues): IdentityTraits => ({
  first_name: values.firstName,
  last_name: values.lastName,
  middle_name: values.middleName,
  email: values.email,
  username: values.username,
});

/** Gives the function that writes personal data to its two services at the same time. */
export function usePersonalWrites(profile: ProfileResponse | undefined) {
  const client = useQueryClient();
  const refreshUserTraits = useRefreshUserTraits();

  const writeIdentity = async (traits: IdentityTraits) => {
    const { status } = await IDPClientApi.patchIdentity(traits).catch((cause: unknown) => {
      aLogger.warn(new Error('Warning: error on patching identity', { cause }));
      throw cause;
    });
    if (status !== NOTHING_CHANGED) await refreshUserTraits();
  };

  const writeProfile = async ({ gender, birthDate, photoId, aboutMe }: ProfileValues) => {
    await ProfileApi.profileControllerUpdate({
      gender: gender || undefined,
      birthDate: birthDate || undefined,
      photoId: photoId || null,
      aboutMe,
    });
    void client.invalidateQueries({ queryKey: getUserProfileQueryKey() });
  };

  return (values: PersonalValues, traits: IdentityTraits): Promise<void>[] => {
    const identity = writeIdentity(traits);
    if (profile) return [identity, writeProfile(values)];
    // The empty fields would delete the stored photo and text.
    const isEdited = values.aboutMe || values.gender || values.birthDate || values.photoId;
    return [isEdited ? identity.then(() => Promise.reject(new UnloadedRecordError())) : identity];
  };
}

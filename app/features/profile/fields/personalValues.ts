/*
 * Describes the personal form values by the service that stores them and reads them from the token
 * and the profile. Missing text becomes an empty string, which suits a controlled input, while an
 * unset choice, date or photo becomes null.
 */
import type { ProfileUpdateDtoGenderEnum } from '@/api/users/enumerations';
import type { ProfileResponse } from '@/api/users/ProfileApi';
import type { TokenTraits } from '@/services/auth/tokens/tokenClaims';

/** Stored in the identity service. */
export interface IdentityValues {
  username: string;
  firstName: string;
  lastName: string;
  middleName: string;
  email: string;
}

/** Stored in the users service. */
export interface ProfileValues {
  aboutMe: string;
  gender: ProfileUpdateDtoGenderEnum | null;
  birthDate: string | null;
  photoId: string | null;
}

export type PersonalValues = IdentityValues & ProfileValues;

/**
 * Renames the token's snake_case claims to the form's field names.
 */
export const getIdentityValues = (traits: TokenTraits = {}): IdentityValues => ({
  username: traits.username ?? '',
  firstName: traits.first_name ?? '',
  lastName: traits.last_name ?? '',
  middleName: traits.middle_name ?? '',
  email: String(traits.email ?? ''),
});

/**
 * Keeps only the photo's id, as the form needs no other photo data.
 */
export const getProfileValues = (profile: ProfileResponse = {}): ProfileValues => ({
  aboutMe: profile.aboutMe ?? '',
  gender: profile.gender ?? null,
  birthDate: profile.birthDate ?? null,
  photoId: profile.photo?.id ?? null,
});

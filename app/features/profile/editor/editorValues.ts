/*
 * Defines the values of the whole profile editor and derives them from the stored records. The
 * getters accept a missing record and then return blank values of the same shape, so they supply
 * both the form's empty state and the stored state that edits are compared with.
 */
import type { CommunityProfileResponse } from '@/api/community/userRecords';
import type { TokenTraits } from '@/services/auth/tokens/tokenClaims';
import { PHONE_MASK } from '@/ui/kit/forms/formats/phoneMask';
import { createMask, showFormatted } from '@/ui/kit/forms/formats/textFormats';

import { type ChosenTags, getChosenTags, getPrivacyType, type PrivacyType } from '../fields/communityValues';
import { getIdentityValues, type PersonalValues } from '../fields/personalValues';

export interface EditorValues extends PersonalValues {
  phone: string;
  /**
   * Nested, unlike the personal fields, so that changes to it can be picked and sent separately. A
   * null `backgroundId` means that no background is chosen.
   */
  community: { privacyType: PrivacyType; backgroundId: string | null; tags: ChosenTags };
}

/** Formatted like the input's value, so that an unchanged number compares as equal. */
export const getOwnPhone = (traits: TokenTraits | undefined) =>
  showFormatted(createMask(PHONE_MASK), String(traits?.phone ?? ''));

/**
 * Covers just the fields that come from the token; the rest of `PersonalValues` comes from
 * `getProfileValues`.
 */
export const getAccountValues = (traits?: TokenTraits) => ({
  ...getIdentityValues(traits),
  phone: getOwnPhone(traits),
});

export const getCommunityValues = (profile?: CommunityProfileResponse): Pick<EditorValues, 'community'> => ({
  community: {
    privacyType: getPrivacyType(profile),
    backgroundId: profile?.backgroundImage?.id ?? null,
    tags: getChosenTags(profile),
  },
});

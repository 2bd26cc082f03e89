/*
 * Translates a stored community profile into form values, with defaults for a profile that is
 * missing.
 */
import { CommunityProfileResponsePrivacyTypeEnum } from '@/api/community/enumerations';
import type { CommunityProfileResponse } from '@/api/community/userRecords';

export type PrivacyType = CommunityProfileResponsePrivacyTypeEnum;

/** The keys are tag ids. */
export type ChosenTags = Record<string, true>;

/**
 * Falls back to the username, the one option that needs no first or last name.
 */
export const getPrivacyType = (profile?: CommunityProfileResponse): PrivacyType =>
  profile?.privacyType ?? CommunityProfileResponsePrivacyTypeEnum.Username;

/**
 * A missing tag list gives an empty object.
 */
export const getChosenTags = (profile?: CommunityProfileResponse): ChosenTags =>
  Object.fromEntries((profile?.tags ?? []).map(({ id }) => [id, true]));

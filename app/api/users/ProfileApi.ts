/*
 * Declares the requests that read and change the user's profile, read a referral code and send a
 * PATCH without a body. The update declares no response type, so a caller that shows the stored
 * profile reads it again afterwards.
 */
import { defineApi } from '@/api/client/defineApi';
import { json, op } from '@/api/client/operation';

import type { ProfileUpdateDtoGenderEnum } from './enumerations';
import type { StoredPictureResponse } from './StoredPictureResponse';

export interface ProfileResponse {
  firstName?: string | null;
  lastName?: string | null;
  photo?: StoredPictureResponse | null;
  birthDate?: string | null;
  gender?: ProfileUpdateDtoGenderEnum | null;
  aboutMe?: string | null;
}

/**
 * Leaving `photoId` out and passing null are different requests: only null removes the photo. The
 * other fields do not accept null, although the response may contain it for them.
 */
export interface ProfileUpdateDto {
  gender?: ProfileUpdateDtoGenderEnum;
  /**
   * Accepts a `Date`, but the response type has only the string form.
   */
  birthDate?: Date | string;
  /** Id of an uploaded picture. Null removes the photo. */
  photoId?: string | null;
  aboutMe?: string;
}

export interface ReferralCodeResponse {
  code: string;
}

/** Names, phone and e-mail can only be changed in the identity service. */
export class ProfileApi extends defineApi('ProfileApi', '/users', {
  profileControllerFind: op<[], ProfileResponse>('GET', '/v1/profile', [], 'secured'),
  profileControllerUpdate: op<[profileUpdateDto: ProfileUpdateDto]>(
    'PATCH',
    '/v1/profile',
    [json('profileUpdateDto', 'required')],
    'secured',
  ),
  profileControllerFindReferalCode: op<[], ReferralCodeResponse>('GET', '/v1/profile/referal', [], 'secured'),
  profileControllerUpdateMind: op('PATCH', '/v1/profile/update-mind', [], 'secured'),
}) {}

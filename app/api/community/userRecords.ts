import type { CommunityPostTagResponse } from './CommunityPostTagsV3Api';
import type {
  CommunityProfileFollowingResponseStatusEnum,
  CommunityProfileResponsePrivacyTypeEnum,
  CommunityProfileResponseRoleEnum,
  CommunityProfileResponseStatusEnum,
  CommunityProfileUpdateDtoPrivacyTypeEnum,
  CommunityUserResponseRoleEnum,
} from './enumerations';
import type { CommunityBackground, MediaFileResponse } from './mediaRecords';

/** What every record that stands for a user carries. */
export interface CommunityUserSummary {
  /** Of the community profile, not of the account. */
  id: string;
  /** Already formed from the user's privacy choice. */
  name: string;
  photo?: MediaFileResponse;
  role: CommunityUserResponseRoleEnum;
}

/** Another member's profile, with the caller's relation to that member. */
export interface CommunityUserResponse extends CommunityUserSummary {
  backgroundImage?: CommunityBackground;
  aboutMe?: string;
  amountFollowers?: number;
  amountFollowings?: number;
  isFollow?: boolean;
  /** The follow can neither be started nor ended. */
  isFollowAlways?: boolean;
  /** The caller has blocked this member. */
  isBlocked?: boolean;
  /** This member has blocked the caller. */
  isBlocking?: boolean;
}

/** The signed-in user's own profile. */
export interface CommunityProfileResponse {
  /** Of the community profile, not of the account. */
  id: string;
  status: CommunityProfileResponseStatusEnum;
  role: CommunityProfileResponseRoleEnum;
  privacyType?: CommunityProfileResponsePrivacyTypeEnum;
  /** Without it the user may not post. */
  agreeWithPolicy: boolean;
  mainProfile: { username: string; aboutMe?: string; photo?: MediaFileResponse };
  backgroundImage?: CommunityBackground;
  /** The user's interests. */
  tags?: CommunityPostTagResponse[];
  amountFollowers?: number;
  amountFollowings?: number;
}

/** A follower or a followed member. */
export interface CommunityProfileFollowingResponse extends CommunityUserSummary {
  status: CommunityProfileFollowingResponseStatusEnum;
  /** A follow that the user cannot end. */
  isFollowAlways?: boolean;
}

export interface CommunityProfileFollowingDto {
  /** Community user id. */
  followId: string;
}

export interface CommunityProfileFollowerDto {
  /** Community user id. */
  followerId: string;
}

export interface CommunityProfileReportReasonResponse {
  id: string;
  name: string;
}

export interface CommunityProfileReportDto {
  /** Of a `CommunityProfileReportReasonResponse`. */
  reasonId: string;
  description: string;
}

/** A field left out stays as it is. */
export interface CommunityProfileUpdateDto {
  /** Ids of post tags. */
  tags?: string[];
  backgroundImageId?: string | null;
  privacyType?: CommunityProfileUpdateDtoPrivacyTypeEnum;
}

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

export interface CommunityUserSummary {
  /** Id of the community profile, not of the account. */
  id: string;
  /** The service has already applied the user's privacy setting. */
  name: string;
  photo?: MediaFileResponse;
  role: CommunityUserResponseRoleEnum;
}

/** The profile of another member, and how the user is connected with them. */
export interface CommunityUserResponse extends CommunityUserSummary {
  backgroundImage?: CommunityBackground;
  aboutMe?: string;
  amountFollowers?: number;
  amountFollowings?: number;
  isFollow?: boolean;
  /** The user cannot follow or unfollow this member. */
  isFollowAlways?: boolean;
  /** The user has blocked this member. */
  isBlocked?: boolean;
  /** This member has blocked the user. */
  isBlocking?: boolean;
}

export interface CommunityProfileResponse {
  /** Id of the community profile, not of the account. */
  id: string;
  status: CommunityProfileResponseStatusEnum;
  role: CommunityProfileResponseRoleEnum;
  privacyType?: CommunityProfileResponsePrivacyTypeEnum;
  /** Required for creating posts. */
  agreeWithPolicy: boolean;
  mainProfile: { username: string; aboutMe?: string; photo?: MediaFileResponse };
  backgroundImage?: CommunityBackground;
  tags?: CommunityPostTagResponse[];
  amountFollowers?: number;
  amountFollowings?: number;
}

/** A follower, or a member whom the user follows. */
export interface CommunityProfileFollowingResponse extends CommunityUserSummary {
  status: CommunityProfileFollowingResponseStatusEnum;
  /** The user cannot unfollow this member. */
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
  /** Id of a `CommunityProfileReportReasonResponse`. */
  reasonId: string;
  description: string;
}

/** Omitted fields do not change. */
export interface CommunityProfileUpdateDto {
  tags?: string[];
  backgroundImageId?: string | null;
  privacyType?: CommunityProfileUpdateDtoPrivacyTypeEnum;
}

import type { CommunityPostTagResponse } from './CommunityPostTagsV3Api';
import type {
  CommunityPostLikeUsersResponseRoleEnum,
  CommunityPostProfileResponseStatusEnum,
  CommunityPostReportDtoReasonEnum,
  CommunityPostResponseStatusEnum,
  PaginateCommunityFindResponseDataInnerRoleEnum,
} from './enumerations';
import type { MediaFileResponse } from './mediaRecords';
import type { CommunityUserSummary } from './userRecords';

/** The post under a repost. */
export interface CommunityPostParent {
  id: string;
  text: string;
  user: CommunityUserSummary;
  media: MediaFileResponse[];
  /** Its author has deleted it. */
  isDeleted?: boolean;
}

export interface CommunityPostLikeUsersResponse extends Omit<CommunityUserSummary, 'id' | 'role'> {
  /** Community user id, which other records call `id`. */
  userId: string;
  role: CommunityPostLikeUsersResponseRoleEnum;
}

interface Post {
  id: string;
  text: string;
  /** In display order. */
  media: MediaFileResponse[];
  /** Of a repost only. */
  parent?: CommunityPostParent;
  /** With their leading "#". */
  hashtags: string[];
  tags: CommunityPostTagResponse[];
  /** Pinned first in the feed. */
  isAttached: boolean;
  /** Shown periodically in the feed. */
  isAdvertising: boolean;
  createdAt: string;
}

export interface CommunityPostResponse extends Post {
  user: CommunityUserSummary & { isFollow: boolean };
  status: CommunityPostResponseStatusEnum;
  amountLikes: number;
  /** The caller likes the post. */
  isLike: boolean;
  amountComments: number;
  /** Some of the users who liked it. */
  likeUsers: CommunityPostLikeUsersResponse[];
}

/** A post in the list of one profile. */
export interface CommunityPostProfileResponse extends Post {
  status: CommunityPostProfileResponseStatusEnum;
}

/** Search results mix both kinds; only users have a `name`. */
export type PaginateCommunityFindResponseDataInner = CommunityFoundUser | CommunityPostResponse;

export interface CommunityFoundUser extends Omit<CommunityUserSummary, 'role'> {
  /** An ordinary user when absent. */
  role?: PaginateCommunityFindResponseDataInnerRoleEnum;
}

export interface CommunityPostCreateDto {
  text: string;
  tagIds: string[];
  /** `MediaFileResponse` ids of uploaded photos and videos, in display order. */
  imageIds: string[];
  isAttached: boolean;
  isAdvertising: boolean;
}

export type CommunityPostUpdateDto = Partial<CommunityPostCreateDto>;

export interface CommunityPostReportDto {
  reason: CommunityPostReportDtoReasonEnum;
}

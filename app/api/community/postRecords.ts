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

export interface CommunityPostParent {
  id: string;
  text: string;
  user: CommunityUserSummary;
  media: MediaFileResponse[];
  isDeleted?: boolean;
}

export interface CommunityPostLikeUsersResponse extends Omit<CommunityUserSummary, 'id' | 'role'> {
  /** Community user id. Other records call it `id`. */
  userId: string;
  role: CommunityPostLikeUsersResponseRoleEnum;
}

interface Post {
  id: string;
  text: string;
  /** Sorted for display. */
  media: MediaFileResponse[];
  /** Only in a repost. */
  parent?: CommunityPostParent;
  /** Including the "#". */
  hashtags: string[];
  tags: CommunityPostTagResponse[];
  /** Pinned at the top of the feed. */
  isAttached: boolean;
  /** Repeated in the feed. */
  isAdvertising: boolean;
  createdAt: string;
}

export interface CommunityPostResponse extends Post {
  user: CommunityUserSummary & { isFollow: boolean };
  status: CommunityPostResponseStatusEnum;
  amountLikes: number;
  isLike: boolean;
  amountComments: number;
  /** Some of the users who like the post. */
  likeUsers: CommunityPostLikeUsersResponse[];
}

export interface CommunityPostProfileResponse extends Post {
  status: CommunityPostProfileResponseStatusEnum;
}

/** Search results contain users and posts. Only users have a `name`. */
export type PaginateCommunityFindResponseDataInner = CommunityFoundUser | CommunityPostResponse;

export interface CommunityFoundUser extends Omit<CommunityUserSummary, 'role'> {
  /** Without a role, an ordinary user. */
  role?: PaginateCommunityFindResponseDataInnerRoleEnum;
}

export interface CommunityPostCreateDto {
  text: string;
  tagIds: string[];
  /** Ids of uploaded photos and videos (`MediaFileResponse`), sorted for display. */
  imageIds: string[];
  isAttached: boolean;
  isAdvertising: boolean;
}

export type CommunityPostUpdateDto = Partial<CommunityPostCreateDto>;

export interface CommunityPostReportDto {
  reason: CommunityPostReportDtoReasonEnum;
}

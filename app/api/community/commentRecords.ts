import type {
  CommunityPostCommentReportDtoReasonEnum,
  CommunityPostCommentResponseMarkEnum,
} from './enumerations';
import type { MediaFileResponse } from './mediaRecords';
import type { CommunityUserSummary } from './userRecords';

export interface CommunityPostCommentResponse {
  id: string;
  postId: string;
  comment?: string;
  user: CommunityUserSummary;
  images?: MediaFileResponse[];
  createdAt: string;
  /** A deleted comment stays in the list, so that its replies keep their place. */
  isDeleted?: boolean;
  amountComments: number;
  amountLikes: number;
  amountDislikes: number;
  /** The user's own like or dislike. */
  mark?: CommunityPostCommentResponseMarkEnum;
}

export interface CommunityPostCommentCreateDto {
  /** The comment that this one replies to. Undefined for a comment on the post. */
  parentId?: string;
  comment: string;
  /** Ids of uploaded photos (`MediaFileResponse`). */
  imageIds: string[];
}

export interface CommunityPostCommentReportDto {
  reason: CommunityPostCommentReportDtoReasonEnum;
}

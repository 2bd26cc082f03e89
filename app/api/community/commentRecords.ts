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
  /** A deleted comment keeps its place in the thread. */
  isDeleted?: boolean;
  /** Number of answers to this comment. */
  amountComments: number;
  amountLikes: number;
  amountDislikes: number;
  /** The caller's own. */
  mark?: CommunityPostCommentResponseMarkEnum;
}

export interface CommunityPostCommentCreateDto {
  /** Id of the answered comment; a comment on the post itself has none. */
  parentId?: string;
  comment: string;
  /** `MediaFileResponse` ids of uploaded photos. */
  imageIds: string[];
}

export interface CommunityPostCommentReportDto {
  reason: CommunityPostCommentReportDtoReasonEnum;
}

import type { CommunityPostCommentResponse } from '@/api/community/commentRecords';
import type {
  CommunityPostResponseStatusEnum,
  CommunityProfileResponsePrivacyTypeEnum,
  CommunityProfileResponseStatusEnum,
  CommunityUserResponseRoleEnum,
} from '@/api/community/enumerations';
import type { MediaFileResponse } from '@/api/community/mediaRecords';

/** A community profile. Its id differs from the user id. */
export interface Member {
  id: string;
  /** Null for members who never sign in. */
  userId: string | null;
  name: string;
  role: CommunityUserResponseRoleEnum;
  status: CommunityProfileResponseStatusEnum;
  privacyType: CommunityProfileResponsePrivacyTypeEnum;
  agreeWithPolicy: boolean;
  aboutMe: string;
  photo: MediaFileResponse | null;
  backgroundId: string | null;
  tagIds: string[];
  followingIds: string[];
  blockedIds: string[];
}

export interface Post {
  id: string;
  authorId: string;
  text: string;
  media: MediaFileResponse[];
  tagIds: string[];
  parentId: string | null;
  status: CommunityPostResponseStatusEnum;
  isAttached: boolean;
  isAdvertising: boolean;
  createdAt: string;
  likedBy: string[];
  /** A deleted post is kept only if it has reposts. They show it as an empty post. */
  isDeleted: boolean;
}

export type PostComment = Pick<CommunityPostCommentResponse, 'id' | 'postId' | 'createdAt'> & {
  authorId: string;
  parentId: string | null;
  comment: string;
  images: MediaFileResponse[];
  isDeleted: boolean;
  likedBy: string[];
  dislikedBy: string[];
};

export interface CommunityReport {
  subject: 'post' | 'comment' | 'profile';
  subjectId: string;
  authorId: string;
  reason: string;
  description?: string;
}

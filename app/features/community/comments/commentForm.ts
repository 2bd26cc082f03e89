import { useFormContext } from 'react-hook-form';

import type { PhotoUploadResult } from '@/ui/media/uploads/usePhotoUpload';

/** Form state of the comments screen, shared by the input bar and the "Answer" button of each comment. */
export interface CommentForm {
  comment: string;
  images: PhotoUploadResult['assets'];
  /** Id of the comment replied to; empty for a comment on the post itself. */
  parentId: string;
  parentUser: string;
}

export const emptyComment: CommentForm = { comment: '', images: [], parentId: '', parentUser: '' };

export const useCommentForm = () => useFormContext<CommentForm>();

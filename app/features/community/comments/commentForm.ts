import { useFormContext } from 'react-hook-form';

import type { PhotoUploadResult } from '@/ui/media/uploads/usePhotoUpload';

/** Held by the screen: the input bar writes it, and each comment's "Answer" aims it. */
export interface CommentForm {
  comment: string;
  images: PhotoUploadResult['assets'];
  /** Of the answered comment; empty for a comment on the post itself. */
  parentId: string;
  parentUser: string;
}

export const emptyComment: CommentForm = { comment: '', images: [], parentId: '', parentUser: '' };

export const useCommentForm = () => useFormContext<CommentForm>();

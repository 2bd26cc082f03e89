import type { CommunityPostCommentResponse } from '@/api/community/commentRecords';
import { CommunityPostCommentResponseMarkEnum as Mark } from '@/api/community/enumerations';

export type Marks = Pick<CommunityPostCommentResponse, 'mark' | 'amountLikes' | 'amountDislikes'>;

/** A like replaces the user's dislike, and the other way round. */
export function applyMark({ mark: last, amountLikes, amountDislikes }: Marks, mark: Mark | undefined): Marks {
  const change = (kind: Mark) => Number(mark === kind) - Number(last === kind);
  return {
    mark,
    amountLikes: amountLikes + change(Mark.Like),
    amountDislikes: amountDislikes + change(Mark.Dislike),
  };
}

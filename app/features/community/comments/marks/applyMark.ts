import type { CommunityPostCommentResponse } from '@/api/community/commentRecords';
import { CommunityPostCommentResponseMarkEnum as Mark } from '@/api/community/enumerations';

export type Marks = Pick<CommunityPostCommentResponse, 'mark' | 'amountLikes' | 'amountDislikes'>;

/** The user has one mark at most: pressing it takes it back, pressing the other replaces it. */
export function applyMark({ mark: last, amountLikes, amountDislikes }: Marks, pressed: Mark): Marks {
  const mark = pressed === last ? undefined : pressed;
  const change = (kind: Mark) => Number(mark === kind) - Number(last === kind);
  return {
    mark,
    amountLikes: amountLikes + change(Mark.Like),
    amountDislikes: amountDislikes + change(Mark.Dislike),
  };
}

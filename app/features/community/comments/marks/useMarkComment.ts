import { useMutation, useQueryClient } from '@tanstack/react-query';

import type { CommunityPostCommentResponse } from '@/api/community/commentRecords';
import { CommunityPostCommentResponseMarkEnum as Mark } from '@/api/community/enumerations';
import { CommentsV3Api } from '@/services/backend/registry/community';

import { applyMark, type Marks } from './applyMark';
import { createPressLedger } from '../../cache/createPressLedger';
import { getPostCommentsQueryKey } from '../../postQueries';

const operations = {
  [Mark.Like]: {
    set: 'communityPostCommentV3ControllerSetPostCommentLike',
    remove: 'communityPostCommentV3ControllerRemovePostCommentLike',
  },
  [Mark.Dislike]: {
    set: 'communityPostCommentV3ControllerSetPostCommentDislike',
    remove: 'communityPostCommentV3ControllerRemovePostCommentDislike',
  },
} as const;

const presses = createPressLedger<Marks>();

/** Gives the handler of both marks. The comment follows at once, and goes back when the last press fails. */
export function useMarkComment(commentId: string, postId: string, parentId?: string) {
  const client = useQueryClient();
  const list = { queryKey: getPostCommentsQueryKey(postId, parentId), exact: true };

  const show = (marks: Marks) =>
    client.setQueriesData<CommunityPostCommentResponse[]>(list, (comments) =>
      comments?.map((comment) =>
        comment.id === commentId && comment.mark !== marks.mark ? { ...comment, ...marks } : comment,
      ),
    );

  const { mutate: send } = useMutation({
    // One after the other, so that the last press is also the service's last word.
    scope: { id: `community-mark-${commentId}` },
    mutationFn: ({ pressed, marks }: { pressed: Mark; marks: Marks }) =>
      CommentsV3Api[operations[pressed][marks.mark ? 'set' : 'remove']](commentId),
    onSettled: (_answer, failure, { marks }) => {
      const held = presses.settle(commentId, failure ? undefined : marks);
      if (!held) return;
      // Also after a success: a list that was asked for before the press may have landed on the mark, or still will.
      show(held);
      if (failure || client.isFetching(list)) void client.invalidateQueries(list);
    },
  });

  return (shown: Marks, pressed: Mark) => {
    const marks = applyMark(shown, pressed);
    presses.open(commentId, shown);
    show(marks);
    send({ pressed, marks });
  };
}

import { useQueryClient } from '@tanstack/react-query';

import type { CommunityPostCommentResponse } from '@/api/community/commentRecords';
import { CommunityPostCommentResponseMarkEnum as Mark } from '@/api/community/enumerations';
import { CommentsV3Api } from '@/services/backend/registry/community';

import { applyMark, type Marks } from './applyMark';
import { getPendingChange, useOptimisticMutation, usePendingChange } from '../../cache/optimisticMutation';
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

interface MarkChange {
  pressed: Mark;
  /** Undefined when the tap removes the user's mark. */
  mark: Mark | undefined;
}

/** Likes and dislikes of a comment. `stored` are the marks in the query cache. */
export function useMarkComment(
  commentId: string,
  postId: string,
  parentId: string | undefined,
  stored: Marks,
) {
  const client = useQueryClient();
  const list = { queryKey: getPostCommentsQueryKey(postId, parentId), exact: true };
  const mutationKey = ['community', 'mark', commentId];

  const { mutate: send } = useOptimisticMutation<MarkChange>({
    mutationKey,
    mutationFn: ({ pressed, mark }) => CommentsV3Api[operations[pressed][mark ? 'set' : 'remove']](commentId),
    queries: [list],
    store: ({ mark }) =>
      client.setQueryData<CommunityPostCommentResponse[]>(list.queryKey, (comments) =>
        comments?.map((comment) =>
          comment.id === commentId ? { ...comment, ...applyMark(comment, mark) } : comment,
        ),
      ),
  });

  const pending = usePendingChange<MarkChange>(mutationKey);
  const press = (pressed: Mark) => {
    const { mark } = getPendingChange<MarkChange>(client, mutationKey) ?? stored;
    send({ pressed, mark: mark === pressed ? undefined : pressed });
  };
  return { ...(pending ? applyMark(stored, pending.mark) : stored), press };
}

import { useMutation, useMutationState, useQueryClient } from '@tanstack/react-query';

import type { CommunityPostCommentResponse } from '@/api/community/commentRecords';
import { CommunityPostCommentResponseMarkEnum as Mark } from '@/api/community/enumerations';
import { CommentsV3Api } from '@/services/backend/registry/community';

import { applyMark, type Marks } from './applyMark';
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

interface MarkRequest {
  pressed: Mark;
  marks: Marks;
}

/** Optimistic: shows the newest pending request, else `stored`, which is what the service has confirmed. */
export function useMarkComment(
  commentId: string,
  postId: string,
  parentId: string | undefined,
  stored: Marks,
) {
  const client = useQueryClient();
  const list = { queryKey: getPostCommentsQueryKey(postId, parentId), exact: true };
  const mutationKey = ['community', 'mark', commentId];
  const pending = { mutationKey, status: 'pending' } as const;

  const { mutate: send } = useMutation({
    mutationKey,
    // In order, so that the last tap is also the last request.
    scope: { id: mutationKey.join() },
    mutationFn: ({ pressed, marks }: MarkRequest) =>
      CommentsV3Api[operations[pressed][marks.mark ? 'set' : 'remove']](commentId),
    onSuccess: async (_answer, { marks }) => {
      // A fetch that started before the request would bring the old marks.
      await client.cancelQueries(list);
      client.setQueriesData<CommunityPostCommentResponse[]>(list, (comments) =>
        comments?.map((comment) => (comment.id === commentId ? { ...comment, ...marks } : comment)),
      );
    },
    onSettled: () => void client.invalidateQueries(list),
  });

  const requests = useMutationState({
    filters: pending,
    select: ({ state }) => (state.variables as MarkRequest).marks,
  });
  const mark = (pressed: Mark) => {
    const newest = client.getMutationCache().findAll(pending).at(-1)?.state.variables as
      MarkRequest | undefined;
    send({ pressed, marks: applyMark(newest?.marks ?? stored, pressed) });
  };
  return { ...(requests.at(-1) ?? stored), press: mark };
}

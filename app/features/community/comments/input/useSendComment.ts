import { useQueryClient } from '@tanstack/react-query';
import { Keyboard } from 'react-native';

import { FileControllerCreatePathEnum } from '@/api/files/FileControllerCreatePathEnum';
import { AnalyticsCommunityEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { PostV3Api } from '@/services/backend/registry/community';
import { makeOnce } from '@/services/query/makeOnce';
import { useSend } from '@/ui/kit/requests/useSend';
import { useCreateFileMutation } from '@/ui/media/uploads/useCreateFileMutation';

import { getPostByIdQueryKey, getPostCommentsQueryKey, getPostsListQueryKey } from '../../postQueries';
import { type CommentForm, emptyComment, useCommentForm } from '../commentForm';

/** Uploads the photos and sends the comment. The form is reset only after a success. */
export function useSendComment(postId: string, onSent: (parentId: string) => void) {
  const client = useQueryClient();
  const { handleSubmit, reset } = useCommentForm();
  const { mutateAsync: upload } = useCreateFileMutation();

  const publish = async ({ comment, images, parentId }: CommentForm) => {
    const files = await Promise.all(
      images.map((file) => upload({ file, type: FileControllerCreatePathEnum.CommunityPosts })),
    );
    void trackAnalyticsEvent(
      parentId ? AnalyticsCommunityEnum.ReplyComment : AnalyticsCommunityEnum.CreateComment,
      { comment },
    );
    await makeOnce(() =>
      PostV3Api.communityPostV3ControllerCreatePostComment(postId, {
        parentId: parentId || undefined,
        comment,
        imageIds: files.map(({ id }) => id),
      }),
    );
  };

  const { send, isSending } = useSend(publish, {
    once: { getKey: ({ comment, parentId }) => `comment ${postId} ${parentId} ${comment}` },
    refreshes: [getPostCommentsQueryKey(postId)],
    onSuccess: (_result, { parentId }) => {
      // The post and the feed show the number of comments.
      void client.invalidateQueries({ queryKey: getPostByIdQueryKey(postId), exact: true });
      void client.invalidateQueries({ queryKey: getPostsListQueryKey() });
      Keyboard.dismiss();
      reset(emptyComment);
      onSent(parentId);
    },
  });

  // Not awaited: react-hook-form would record the finished submit in the form that `reset` has just cleared.
  return { submit: () => void handleSubmit((form) => void send(form))(), isSending };
}

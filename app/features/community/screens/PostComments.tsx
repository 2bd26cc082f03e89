/*
 * Shows the comments of a post as a list, with a short form of the post above them and, for
 * signed-in users, an input bar below. The form object is created here and provided to both the
 * list and the bar, so a comment and the input can work on the same draft. After sending,
 * `AddComment` reports through `setSentTo`, and `useSentComment` passes the outcome on through the
 * context and the list props.
 */
import { useQuery } from '@tanstack/react-query';
import { FormProvider, useForm } from 'react-hook-form';
import { StyleSheet } from 'react-native';

import type { CommunityPostCommentResponse } from '@/api/community/commentRecords';
import { useRouteParams } from '@/navigation/useAppNavigation';
import { useAuth } from '@/services/auth/useAuth';
import { layoutPadding } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { FlatList } from '@/ui/kit/lists/FlatList';
import { ListStateEmpty, listStateLoader } from '@/ui/kit/listStates/ListStateEmpty';
import { useRefetchOnScreenFocus } from '@/ui/kit/listStates/useRefetchOnScreenFocus';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { IconEnum } from '@/ui/theme/icons';

import { Comment } from '../comments/Comment';
import { emptyComment } from '../comments/commentForm';
import { AddComment } from '../comments/input/AddComment';
import { PostCommentShortDescription } from '../comments/PostCommentShortDescription';
import { SentCommentContext, ThreadEnd, useSentComment } from '../comments/sentComment';
import { useOpenHashtag } from '../post/useOpenHashtag';
import { getPostCommentsQueryOptions, usePostByIdQuery } from '../postQueries';
import { useMyCommunityProfileQuery } from '../profileQueries';
import { useNotFoundOnFailure } from '../useNotFoundOnFailure';

export function PostComments() {
  const { commentsEmpty } = useLocale().translations.community.profile;
  const postId = String(useRouteParams('PostComments').postId);
  // Decides who owns the bottom edge: signed-in users get the input bar there, others the safe
  // area padding. The bar waits for the first load to end. If that load failed and a retry is
  // running, `isLoading` may be true again, but `isFetched` already is too, so the bar stays
  // mounted.
  const { isAuth } = useAuth();
  const openHashtag = useOpenHashtag();
  const { data: me } = useMyCommunityProfileQuery();
  // The header is left out until the post is there, and the comments don't wait for it. Only the
  // comments query is given to `useNotFoundOnFailure`.
  const { data: post } = usePostByIdQuery(postId);
  // The list reads `data` directly. `QueryView` is used just as its empty component and has no
  // children, so it covers loading, failure and an empty thread, and gives way as soon as there is
  // a comment.
  const comments = useQuery(getPostCommentsQueryOptions(postId));
  // 404: the post has been deleted.
  useNotFoundOnFailure(comments);
  useRefetchOnScreenFocus(comments.refetch);
  const { sentComment, setSentTo, listProps } = useSentComment<CommunityPostCommentResponse>();
  // Before the first submit, a field is validated once it has been blurred and then as it changes.
  // After a submit, it is validated again only by the next submit, so errors don't appear while
  // the user is typing.
  const form = useForm({ defaultValues: emptyComment, mode: 'onTouched', reValidateMode: 'onSubmit' });

  return (
    <FormProvider {...form}>
      <FullScreenBackLayout useEffectsTheme={false} withSafeAreaBottom={!isAuth} testID="POST_COMMENTS">
        <SentCommentContext value={sentComment}>
          <FlatList
            {...listProps}
            data={comments.data}
            keyExtractor={({ id }) => id}
            renderItem={({ item }) => (
              <Comment currentComment={item} postId={postId} myUserId={me?.id} onHashtagPress={openHashtag} />
            )}
            keyboardDismissMode="interactive"
            contentContainerStyle={styles.thread}
            ListHeaderComponent={
              post && <PostCommentShortDescription post={post} onHashtagPress={openHashtag} />
            }
            ListFooterComponent={<ThreadEnd />}
            ListEmptyComponent={
              <QueryView
                query={comments}
                loading={listStateLoader}
                empty={<ListStateEmpty icon={IconEnum.Sadface} title={commentsEmpty} />}
              />
            }
          />
        </SentCommentContext>
        {isAuth && (!comments.isLoading || comments.isFetched) && (
          <AddComment postId={postId} user={me} onSent={setSentTo} />
        )}
      </FullScreenBackLayout>
    </FormProvider>
  );
}

// `flex-end` keeps a short thread right above the input bar.
const styles = StyleSheet.create({
  thread: { flexGrow: 1, justifyContent: 'flex-end', paddingBottom: layoutPadding },
});

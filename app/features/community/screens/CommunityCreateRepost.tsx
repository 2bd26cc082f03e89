import { type QueryClient, useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useRouteParams } from '@/navigation/useAppNavigation';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { AnalyticsCommunityEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { RepostApi } from '@/services/backend/registry/community';
import { MAX_POST_LENGTH } from '@/services/constants/limits';
import { getServiceMessage } from '@/services/errors/extractErrorMessage';
import { useLocale } from '@/services/locale/useLocale';
import { ActionCallbackModal } from '@/ui/kit/actionModal/ActionCallbackModal';
import { useErrorModal } from '@/ui/kit/actionModal/useErrorModal';
import { useLocalActionCallback } from '@/ui/kit/actionModal/useLocalActionCallback';
import { TypographicButton } from '@/ui/kit/buttons/TypographicButton';
import { TextField } from '@/ui/kit/forms/TextField';
import { ModalTopBar } from '@/ui/kit/headers/ModalTopBar';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { listStateLoader } from '@/ui/kit/listStates/ListStateEmpty';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { useSend } from '@/ui/kit/requests/useSend';

import { CommunityFeedVideoProvider } from '../activeVideo/CommunityFeedVideoProvider';
import { publishOnce } from '../composer/publishOnce';
import { useFirstPostNotice } from '../composer/useFirstPostNotice';
import { communitySharedStyles } from '../media/communitySharedStyles';
import { getPostByIdQueryKey, usePostByIdQuery } from '../postQueries';
import { CardRepost } from '../repost/CardRepost';
import { useNotFoundOnFailure } from '../useNotFoundOnFailure';

function createRepost(client: QueryClient, parentId: string, comment: string) {
  void trackAnalyticsEvent(AnalyticsCommunityEnum.CreateRepost, { comment });
  return publishOnce(client, () =>
    RepostApi.communityRepostControllerCreateRepost({ text: comment, parentId }),
  );
}

export function CommunityCreateRepostScreen() {
  const { common, community } = useLocale().translations;
  const { paddingBottomLayoutTopHorizontal } = useSafeAreaStyles();
  const client = useQueryClient();
  const { close, returnTo } = useSafeNavigation();
  const { isVisible, options, showModal } = useLocalActionCallback();
  const { postId } = useRouteParams('CommunityCreateRepost');
  const query = usePostByIdQuery(postId);
  useNotFoundOnFailure(query);
  const showError = useErrorModal(showModal);
  const afterFirstPostNotice = useFirstPostNotice(showModal);
  const [comment, setComment] = useState('');

  const { send, isSending } = useSend(createRepost, {
    once: { getKey: (_client, parentId, text) => `repost ${parentId} ${text}` },
    // Refetch also after a failure: the post may have been deleted.
    refreshes: [getPostByIdQueryKey(postId)],
    onSuccess: () => afterFirstPostNotice(() => returnTo('Community', { isScrollToTop: true })),
    onFailure: (failure) => showError(getServiceMessage(failure)),
  });

  return (
    <CommunityFeedVideoProvider>
      <FullScreenBackLayout
        useKeyboardAwareScrollView
        useEffectsTheme={false}
        testID="CREATE_REPOST"
        renderTopBar={<ModalTopBar title={community.repost.title} />}
        contentContainerStyle={[paddingBottomLayoutTopHorizontal, sharedLayoutStyles.gap16]}
      >
        <QueryView query={query} loading={listStateLoader}>
          {(post) => (
            <>
              <TextField
                multiline
                isFixedHeight={false}
                accessibilityLabel={community.repost.addComment}
                placeholder={community.repost.addComment}
                autoCapitalize="sentences"
                maxLength={MAX_POST_LENGTH}
                value={comment}
                style={communitySharedStyles.commentInputBase}
                onChangeText={setComment}
              />
              <CardRepost post={post} />
              <View style={styles.buttons}>
                <TypographicButton isLoading={isSending} onClick={() => void send(client, post.id, comment)}>
                  {community.repost.post}
                </TypographicButton>
                <TypographicButton variant="secondary" style={styles.borderless} onClick={close}>
                  {common.cancel}
                </TypographicButton>
              </View>
            </>
          )}
        </QueryView>
      </FullScreenBackLayout>
      <ActionCallbackModal {...options} isVisible={isVisible} />
    </CommunityFeedVideoProvider>
  );
}

const styles = StyleSheet.create({
  buttons: { flexGrow: 1, justifyContent: 'flex-end', gap: 8 },
  borderless: { borderWidth: 0 },
});

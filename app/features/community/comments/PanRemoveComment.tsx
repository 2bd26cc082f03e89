import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { showAlert } from '@/platform/alert';
import { CommentsV3Api } from '@/services/backend/registry/community';
import { screenWidth } from '@/services/constants/layout';
import { getFailureText } from '@/services/errors/getFailureText';
import { useLocale } from '@/services/locale/useLocale';
import { aLogger } from '@/services/logger/aLogger';
import { Typography } from '@/ui/kit/basics/Typography';
import { useSend } from '@/ui/kit/requests/useSend';
import { SwipeRow } from '@/ui/kit/swipeRow/SwipeRow';
import { useErrorToast } from '@/ui/kit/toasts/useErrorToast';
import { IconEnum } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { getPostCommentsQueryKey } from '../postQueries';

interface PanRemoveCommentProps {
  id?: string;
  postId: string;
  noGesture?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export function PanRemoveComment({
  id,
  postId,
  noGesture = false,
  containerStyle,
  children,
}: PanRemoveCommentProps) {
  const { common, community } = useLocale().translations;
  const { commonBackground, primary400BG } = useThemedStyles();
  const showError = useErrorToast();
  const { send, isSending } = useSend(
    (commentId: string) => CommentsV3Api.communityPostCommentV3ControllerRemovePostComment(commentId),
    {
      refreshes: [getPostCommentsQueryKey(postId)],
      onFailure: (cause) => {
        aLogger.warn(new Error('Warning on delete comment', { cause }));
        showError(getFailureText(cause));
      },
    },
  );

  if (noGesture || !id) return <View style={containerStyle}>{children}</View>;

  const confirm = async () => {
    const buttons = [
      { text: common.doCancel, style: 'cancel' },
      { text: common.delete, style: 'destructive' },
    ] as const;
    const pressed = await showAlert({
      title: community.titleRemoveComment,
      message: community.removeComment,
      buttons,
      isDismissible: true,
    });
    if (buttons[pressed]?.style === 'destructive') await send(id);
  };

  return (
    <SwipeRow
      actsOnOpen
      friction={2}
      actionLabel={community.titleRemoveComment}
      isDisabled={isSending}
      style={[containerStyle, commonBackground]}
      panelStyle={[styles.panel, primary400BG]}
      renderPanel={() => <Typography icon={IconEnum.Trash} size={24} colorVariant="white" />}
      onAction={() => void confirm()}
    >
      {children}
    </SwipeRow>
  );
}

const styles = StyleSheet.create({
  // The row moves at half the finger's speed (`friction`), so a swipe cannot open more than this.
  panel: { alignItems: 'flex-end', justifyContent: 'center', width: screenWidth / 2, paddingRight: 16 },
});

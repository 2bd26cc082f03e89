/*
 * Lays out one comment: avatar, author, a quote of the parent for a reply, then the text, photos,
 * age and feedback. Ownership and deletion decide what is offered, such as the removal gesture.
 * `CommentText` draws both the quote and the comment's own text, so their links are handled alike.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { CommunityPostCommentResponse } from '@/api/community/commentRecords';
import { layoutPadding } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { ActiveText, type ActiveTextProps } from '@/ui/text/ActiveText';
import { uiKitSharedStyles } from '@/ui/theme/sharedStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { CommentPhotos } from './CommentPhotos';
import { usePostOnLinkPress } from '../links/usePostOnLinkPress';
import { CommunityUserName } from '../people/CommunityUserName';
import { Age } from '../post/Age';
import { AuthorAvatar } from '../post/AuthorAvatar';
import { FeedbackComment } from './marks/FeedbackComment';
import { PanRemoveComment } from './PanRemoveComment';

export interface CommentContentProps {
  /**
   * `user` is read even for a deleted comment, whose avatar and name stay visible.
   */
  currentComment: CommunityPostCommentResponse;
  /** Set for a reply. */
  parentComment?: CommunityPostCommentResponse;
  /**
   * Passed on to the removal and to the feedback, which both need the post in addition to the
   * comment's id.
   */
  postId: string;
  /**
   * While this is undefined, a comment with a user id does not count as the user's own, so it
   * offers no removal gesture.
   */
  myUserId?: string;
  /**
   * Goes to the outer `PanRemoveComment`, so its padding surrounds the whole row.
   */
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Left to the caller, unlike links, which `CommentText` handles itself.
   */
  onHashtagPress: (hashtag: string) => void;
}

/** A comment without its replies. A deleted one shows a placeholder, because its replies remain. */
export function CommentContent({
  currentComment,
  parentComment,
  postId,
  myUserId,
  containerStyle,
  onHashtagPress,
}: CommentContentProps) {
  const { community } = useLocale().translations;
  const { primary400BC } = useThemedStyles();
  const { id, images, isDeleted, user } = currentComment;
  // Also passed to the feedback, so the gesture and the feedback agree on whose comment it is.
  const isMyComment = user.id === myUserId;

  // The gesture is on only for the user's own comment that is not deleted. The quote needs both
  // comments to exist: if either is deleted, it is left out. `!!` turns a photo count of 0 into
  // false, because React Native cannot render a bare number outside a text element. Missing like
  // and dislike counts become 0, and a root comment passes no `parentId`.
  return (
    <PanRemoveComment
      id={id}
      postId={postId}
      noGesture={!isMyComment || isDeleted}
      containerStyle={containerStyle}
    >
      <View testID="COMMENT" style={[styles.row, isDeleted && uiKitSharedStyles.opacity50]}>
        <AuthorAvatar user={user} />
        <View style={sharedLayoutStyles.flex}>
          <CommunityUserName name={user.name} userRole={user.role} fontWeight={700} />
          {parentComment && !parentComment.isDeleted && !isDeleted && (
            <View style={[styles.quote, primary400BC]}>
              <CommunityUserName
                name={parentComment.user.name}
                userRole={parentComment.user.role}
                size={12}
                fontWeight={600}
              />
              <CommentText
                comment={parentComment}
                size={12}
                numberOfLines={1}
                onHashtagPress={onHashtagPress}
              />
            </View>
          )}
          {isDeleted ? (
            <Typography size={14}>{community.deletedComment}</Typography>
          ) : (
            <CommentText comment={currentComment} onHashtagPress={onHashtagPress} />
          )}
          {!isDeleted && (
            <>
              {!!images?.length && <CommentPhotos photos={images} />}
              <Age since={currentComment.createdAt} style={sharedLayoutStyles.mt4} />
              <FeedbackComment
                commentId={id}
                postId={postId}
                parentId={parentComment?.id}
                userName={user.name ?? ''}
                isMyComment={isMyComment}
                mark={currentComment.mark}
                likes={currentComment.amountLikes ?? 0}
                dislikes={currentComment.amountDislikes ?? 0}
              />
            </>
          )}
        </View>
      </View>
    </PanRemoveComment>
  );
}

/**
 * A separate component, so that the link hook runs once for each text. A reply with a quote has
 * two texts, which may have authors with different roles.
 */
function CommentText({
  comment,
  ...textProps
}: Omit<ActiveTextProps, 'text'> & { comment: CommunityPostCommentResponse }) {
  // Takes the role of the author of this text: in a quote that is the parent's author, not the one
  // who replies.
  const openLink = usePostOnLinkPress(comment.user.role);
  return <ActiveText {...textProps} text={comment.comment ?? ''} onLinkPress={openLink} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 8, paddingHorizontal: layoutPadding },
  quote: { marginTop: 8, marginBottom: 12, paddingLeft: 8, borderLeftWidth: 2 },
});

import { StyleSheet, View } from 'react-native';

import { CommunityPostCommentResponseMarkEnum as Mark } from '@/api/community/enumerations';
import { UXTapZone8 } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import {
  StyledTouchableOpacity,
  type StyledTouchableOpacityProps,
} from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum, type IconGlyph } from '@/ui/theme/icons';
import type { TextColorName } from '@/ui/theme/themedStyles';

import { useAsMember } from '../../useAsMember';
import { useCommentForm } from '../commentForm';
import { useCommunityCommentActions } from './useCommunityCommentActions';
import { useMarkComment } from './useMarkComment';

interface FeedbackCommentProps {
  commentId: string;
  postId: string;
  /** Id of the comment that this one replies to. */
  parentId?: string;
  userName: string;
  isMyComment: boolean;
  mark?: Mark;
  likes?: number;
  dislikes?: number;
}

export function FeedbackComment({
  commentId,
  postId,
  parentId,
  userName,
  isMyComment,
  mark: storedMark,
  likes = 0,
  dislikes = 0,
}: FeedbackCommentProps) {
  const { community, formatString } = useLocale().translations;
  const labels = useLocale().translations.screenReader;
  const { setValue } = useCommentForm();
  const asMember = useAsMember();
  const { mark, amountLikes, amountDislikes, press } = useMarkComment(commentId, postId, parentId, {
    mark: storedMark,
    amountLikes: likes,
    amountDislikes: dislikes,
  });
  const { handleComplain } = useCommunityCommentActions();

  const answer = () => {
    setValue('parentId', commentId);
    setValue('parentUser', userName);
  };
  const isLiked = mark === Mark.Like;
  const isDisliked = mark === Mark.Dislike;

  return (
    <>
      <View style={[sharedLayoutStyles.rowCenter, styles.marks]}>
        <View style={[sharedLayoutStyles.flex, styles.counts]}>
          <Typography size={14} colorVariant="SecondaryText">
            {formatString(community.comments.likeCount, amountLikes)}
          </Typography>
          <Typography size={14} colorVariant="SecondaryText">
            {formatString(community.comments.dislikeCount, amountDislikes)}
          </Typography>
        </View>
        <ToggleFeedback
          accessibilityLabel={labels.likeSlide}
          aria-selected={isLiked}
          icon={isLiked ? IconEnum.LikeFilled : IconEnum.Like}
          colorVariant={isLiked ? 'primary400' : undefined}
          onPress={asMember(() => press(Mark.Like))}
        />
        <ToggleFeedback
          accessibilityLabel={labels.dislikeSlide}
          aria-selected={isDisliked}
          icon={isDisliked ? IconEnum.DislikeFilled : IconEnum.Dislike}
          onPress={asMember(() => press(Mark.Dislike))}
        />
        {!isMyComment && (
          <ToggleFeedback
            accessibilityLabel={community.report.title}
            icon={IconEnum.Complain}
            onPress={asMember(() => handleComplain(commentId))}
          />
        )}
      </View>
      <StyledTouchableOpacity hitSlop={UXTapZone8} style={styles.answer} onPress={asMember(answer)}>
        <Typography size={14} colorVariant="primary300">
          {community.comments.answer}
        </Typography>
      </StyledTouchableOpacity>
    </>
  );
}

function ToggleFeedback({
  icon,
  colorVariant = 'secondary500',
  ...touchableProps
}: StyledTouchableOpacityProps & { icon: IconGlyph; colorVariant?: TextColorName }) {
  return (
    <StyledTouchableOpacity hitSlop={UXTapZone8} {...touchableProps}>
      <Typography icon={icon} size={20} colorVariant={colorVariant} />
    </StyledTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  marks: { gap: 16, marginVertical: 5 },
  counts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16 },
  answer: { alignSelf: 'flex-start' },
});

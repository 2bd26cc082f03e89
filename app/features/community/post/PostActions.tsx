/*
 * Draws the row of like, comment and repost buttons under a post. It keeps no state: the heart and
 * the counters come from the post, and presses go to the callbacks or to navigation. Liking and
 * reposting are wrapped in asMember, while opening the comments is not.
 */
import { View } from 'react-native';

import type { CommunityPostResponse } from '@/api/community/postRecords';
import { useAppNavigation } from '@/navigation/useAppNavigation';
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

import { useAsMember } from '../useAsMember';

const { gap24, gap4, rowCenter } = sharedLayoutStyles;

interface PostActionsProps {
  post: CommunityPostResponse;
  /**
   * Hides the repost button. FeedPost passes false as long as its own profile id is unknown.
   */
  isOwn: boolean;
  /**
   * Receives the wanted state, not a toggle signal.
   */
  setLike: (isLike: boolean) => void;
  openComments: () => void;
}

export function PostActions({ post, isOwn, setLike, openComments }: PostActionsProps) {
  const { community } = useLocale().translations;
  const labels = useLocale().translations.screenReader;
  const navigation = useAppNavigation();
  const asMember = useAsMember();
  // May be undefined, which counts as not liked: the heart is then empty and a press asks for
  // true.
  const { isLike } = post;

  return (
    <View style={[rowCenter, gap24]}>
      <PostAction
        testID="LIKE_ICON"
        label={labels.likeSlide}
        aria-selected={!!isLike}
        icon={isLike ? IconEnum.FilledHeart : IconEnum.Heart}
        colorVariant={isLike ? 'red300' : undefined}
        count={post.amountLikes ?? 0}
        countTestID="LIKE_COUNT"
        onPress={asMember(() => setLike(!isLike))}
      />
      <PostAction
        testID="COMMENT_ICON"
        label={labels.comments}
        icon={IconEnum.ChatBubble}
        count={post.amountComments ?? 0}
        // The "С" is Cyrillic: tests on devices use this id.
        countTestID={'COMMENT_\u0421OUNT'}
        onPress={openComments}
      />
      {!isOwn && (
        <PostAction
          testID="REPOST_ICON"
          label={community.repost.title}
          icon={IconEnum.Repost}
          onPress={asMember(() => navigation.push('CommunityCreateRepost', { postId: post.id }))}
        />
      )}
    </View>
  );
}

/**
 * Touchable props such as testID and onPress pass through to the button, so a new action needs no
 * extra plumbing.
 */
interface PostActionProps extends StyledTouchableOpacityProps {
  label: string;
  icon: IconGlyph;
  colorVariant?: TextColorName;
  /**
   * Undefined means no counter, as for reposts; 0 is still displayed.
   */
  count?: number;
  countTestID?: string;
}

/**
 * The count joins the spoken label: "Comments" with 3 becomes "Comments: 3". The touchable props
 * are spread last, so a caller's style replaces the row style instead of merging with it.
 */
function PostAction({ label, icon, colorVariant, count, countTestID, ...touchableProps }: PostActionProps) {
  return (
    <StyledTouchableOpacity
      accessibilityLabel={count === undefined ? label : `${label}: ${count}`}
      hitSlop={UXTapZone8}
      style={[rowCenter, gap4]}
      {...touchableProps}
    >
      <Typography icon={icon} size={24} colorVariant={colorVariant} />
      {count !== undefined && (
        <Typography testID={countTestID} size={14}>
          {count}
        </Typography>
      )}
    </StyledTouchableOpacity>
  );
}

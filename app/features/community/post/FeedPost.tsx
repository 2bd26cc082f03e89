/*
 * Draws one community post as a card: header, media or text, actions, likers, tags and a link to
 * the comments. The given post first goes through usePostWithPendingLike, and the result feeds the
 * child components. The heart in PostActions and a double click on the media both end in setLike,
 * which adds haptic feedback and sends the mutation. Highlighting and the presence of media decide
 * the layout, and getPostLayout turns such facts into a key for recycling rows.
 */
import { memo, useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import type { CommunityPostResponse } from '@/api/community/postRecords';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useAuth } from '@/services/auth/useAuth';
import { layoutPadding, UXTapZone } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { triggerWithDefaultHapticFeedback } from '@/services/utils/haptics';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import {
  usePostLikeOptimisticMutation,
  usePostWithPendingLike,
} from '../cache/usePostLikeOptimisticMutation';
import { PostMedia } from '../media/PostMedia';
import { useMyCommunityProfileQuery } from '../profileQueries';
import { PostActions } from './PostActions';
import { PostHeader } from './PostHeader';
import { PostLikers } from './PostLikers';
import { PostTags } from './PostTags';
import { PostText } from './PostText';
import { CardRepost } from '../repost/CardRepost';

const { gap8, marginHorizontal, paddingHorizontal } = sharedLayoutStyles;

/**
 * Missing flags count as false, so the result is a real boolean, fit for the layout key and for
 * style conditions.
 */
const getIsHighlighted = (post: CommunityPostResponse) => !!(post.isAdvertising || post.isAttached);

/** For `getItemType` of FlashList: rows are recycled only between posts with the same layout. */
export function getPostLayout(post: CommunityPostResponse): string {
  // A plain post with one photo and no parent gives "false,true,false,false". If the card's
  // structure comes to depend on another fact, add it here too.
  const { media, parent } = post;
  return [getIsHighlighted(post), !!media?.length, !!parent, !!parent?.media?.length].join();
}

interface FeedPostProps {
  post: CommunityPostResponse;
  /** Receives the hashtag with its "#". Without this prop, hashtags are plain text. */
  onHashtagPress?: (hashtag: string) => void;
  /** On the detail screen, which closes when the post is deleted. */
  isDetail?: boolean;
}

/**
 * memo compares props shallowly: a parent that passes a new onHashtagPress on each render makes
 * the rows render again.
 */
export const FeedPost = memo(function FeedPost({
  post: cachedPost,
  onHashtagPress,
  isDetail = false,
}: FeedPostProps) {
  // Read this result below, not the prop, so that the heart, the counter and the likers agree.
  const post = usePostWithPendingLike(cachedPost);
  const { community } = useLocale().translations;
  const { commonBGWithShadow } = useThemedStyles();
  const navigation = useAppNavigation();
  const { isAuth } = useAuth();
  const myProfileId = useMyCommunityProfileQuery().data?.id;
  const { mutate: sendLike } = usePostLikeOptimisticMutation(post.id);

  const setLike = useCallback(
    (isLike: boolean) => triggerWithDefaultHapticFeedback(() => sendLike(isLike)),
    [sendLike],
  );
  // A double click only sets a like and never removes one, unlike the heart, which toggles. Guests
  // get no handler at all.
  const like = useCallback(() => setLike(true), [setLike]);
  const openComments = () => navigation.push('PostComments', { postId: post.id });

  const isHighlighted = getIsHighlighted(post);
  // With media, the text moves below the actions and starts with the author's name, and the card
  // of the reposted post is left out.
  const hasMedia = !!post.media?.length;

  // The margins are mirrored: a highlighted card insets its media, a plain one its repost card.
  return (
    <View testID="FEED_POST" style={styles.place}>
      <View style={[styles.card, isHighlighted && [styles.highlighted, commonBGWithShadow]]}>
        <PostHeader post={post} myProfileId={myProfileId} isHighlighted={isHighlighted} isDetail={isDetail} />
        {hasMedia && (
          <View style={isHighlighted && marginHorizontal}>
            <PostMedia
              postId={post.id}
              media={post.media}
              isHighlighted={isHighlighted}
              onDoubleClick={isAuth ? like : undefined}
            />
          </View>
        )}
        {!hasMedia && !!post.text && (
          <PostText post={post} style={paddingHorizontal} onHashtagPress={onHashtagPress} />
        )}
        {!hasMedia && post.parent && (
          <CardRepost
            post={post.parent}
            containerStyle={!isHighlighted && marginHorizontal}
            onHashtagPress={onHashtagPress}
          />
        )}
        <View style={[paddingHorizontal, gap8]}>
          <PostActions
            post={post}
            isOwn={post.user.id === myProfileId}
            setLike={setLike}
            openComments={openComments}
          />
          {!!post.likeUsers?.length && <PostLikers post={post} />}
          {hasMedia && <PostText withAuthor post={post} onHashtagPress={onHashtagPress} />}
          <PostTags post={post} onHashtagPress={onHashtagPress} />
          <StyledTouchableOpacity hitSlop={UXTapZone} onPress={openComments}>
            <Typography size={14} colorVariant="primary400">
              {community.addComment}
            </Typography>
          </StyledTouchableOpacity>
        </View>
      </View>
    </View>
  );
});

/**
 * The radius of 16 matches the top corners of the banner in PostHeader; change both together.
 */
const styles = StyleSheet.create({
  place: { paddingVertical: 16 },
  card: { gap: 12 },
  highlighted: { marginHorizontal: layoutPadding, paddingBottom: 16, borderRadius: 16 },
});

/*
 * Draws one post as a row of the list view: the preview picture on the left, then tags, text,
 * reposted post, pins and age. Optional parts are left out when the post has nothing for them, and
 * a canceled post gets a dimmed layer with a warning over the whole card. Presses are passed up
 * through the callbacks, except for links in a reposted text, which RepostedPost handles. The card
 * is memoized, which only helps if the parent passes callbacks that stay the same between renders.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { CommunityPostProfileResponseStatusEnum } from '@/api/community/enumerations';
import type { CommunityPostParent, CommunityPostProfileResponse } from '@/api/community/postRecords';
import { useLocale } from '@/services/locale/useLocale';
import { getHexOpacity } from '@/services/utils/colors';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { ResizableImage } from '@/ui/media/images/ResizableImage';
import { ActiveText } from '@/ui/text/ActiveText';
import { COLORS } from '@/ui/theme/palettes';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { CanceledMark, PinMarks } from './postMarks';
import { getPreviewUri } from './postPreview';
import { usePostOnLinkPress } from '../../links/usePostOnLinkPress';
import { Age } from '../../post/Age';
import { PostTags } from '../../post/PostTags';
import { RepostUserName } from '../../repost/RepostUserName';

/**
 * Shared by the card and the dimmed layer, so that the warning mark sits in the same column as the
 * picture.
 */
const PADDING = 12;

interface CommunityProfileCardProps {
  data: CommunityPostProfileResponse;
  /**
   * Adds the pin marks, which are not shown on other users' posts.
   */
  isMyPost: boolean;
  /**
   * Receives the id, so that one function can serve all cards and memo can skip the unchanged
   * ones.
   */
  onPress: (postId: string) => void;
  onLinkPress: (link: string) => void;
  onHashtagPress: (hashtag: string) => void;
}

export const CommunityProfileCard = memo(function CommunityProfileCard({
  data: post,
  isMyPost,
  onPress,
  onLinkPress,
  onHashtagPress,
}: CommunityProfileCardProps) {
  const { altBackground } = useThemedStyles();
  // Can be the reposted post's picture if the post has no media of its own. RepostedPost shows no
  // picture itself.
  const picture = getPreviewUri(post);

  return (
    <StyledTouchableOpacity
      testID={`PROFILE_CARD.${post.id}`}
      style={[styles.card, altBackground]}
      onPress={() => onPress(post.id)}
    >
      {!!picture && <ResizableImage file={picture} contentFit="cover" style={styles.picture} />}
      <View style={[sharedLayoutStyles.flex, sharedLayoutStyles.gap4]}>
        <PostTags post={post} size={12} colorVariant="primary400" onHashtagPress={onHashtagPress} />
        {!!post.text && (
          <ActiveText
            text={post.text}
            numberOfLines={2}
            onLinkPress={onLinkPress}
            onHashtagPress={onHashtagPress}
          />
        )}
        {post.parent && <RepostedPost parent={post.parent} onHashtagPress={onHashtagPress} />}
        {isMyPost && <PinMarks post={post} />}
        <Age since={post.createdAt} />
      </View>
      {post.status === CommunityPostProfileResponseStatusEnum.Canceled && (
        <View style={styles.dimmed}>
          <View style={[styles.picture, sharedLayoutStyles.center]}>
            <CanceledMark />
          </View>
        </View>
      )}
    </StyledTouchableOpacity>
  );
});

type RepostedPostProps = { parent: CommunityPostParent } & Pick<CommunityProfileCardProps, 'onHashtagPress'>;

/**
 * Shows the reposted post in a box: a notice if it was deleted, otherwise the author's name and up
 * to two lines of text. For a deleted post, name and text are left out even if the data still
 * contains them.
 */
function RepostedPost({ parent, onHashtagPress }: RepostedPostProps) {
  const { repost } = useLocale().translations.community;
  const { commonBackground } = useThemedStyles();
  // Trust is based on the original author: an official account does not vouch for links in a repost.
  const openLink = usePostOnLinkPress(parent.user?.role);

  return (
    <View style={[styles.repost, commonBackground]}>
      {parent.isDeleted ? (
        <Typography size={14} colorVariant="SecondaryText">
          {repost.deleted}
        </Typography>
      ) : (
        <>
          <RepostUserName repost={parent} />
          {!!parent.text && (
            <ActiveText
              text={parent.text}
              numberOfLines={2}
              onLinkPress={openLink}
              onHashtagPress={onHashtagPress}
            />
          )}
        </>
      )}
    </View>
  );
}

/**
 * The picture style is used twice, for the image and as an 80 wide box around the warning mark.
 * The dimmed layer has the same horizontal padding of 12 as the card, so the mark starts at the
 * same x as the picture; without a picture it lies over the text.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 12, padding: PADDING, borderRadius: 8, overflow: 'hidden' },
  picture: { width: 80, height: 80, borderRadius: 8 },
  repost: { gap: 4, padding: 8, borderRadius: 8 },
  dimmed: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    paddingHorizontal: PADDING,
    backgroundColor: getHexOpacity(COLORS.secondary700, 60),
  },
});

/*
 * Draws one post as a tile of the grid view. A tile shows either a picture or text: the picture
 * comes from the post or from the reposted one, and TileTexts takes over if there is none or if a
 * repost has a text of its own. The warning for a canceled post and the pins are added after
 * either content, and a press on the tile opens the post.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { CommunityPostProfileResponseStatusEnum } from '@/api/community/enumerations';
import type { CommunityPostProfileResponse } from '@/api/community/postRecords';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { screenWidth } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { getHexOpacity } from '@/services/utils/colors';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { ResizableImage } from '@/ui/media/images/ResizableImage';
import { getReadableText } from '@/ui/text/textLinks';
import { COLORS } from '@/ui/theme/palettes';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { CanceledMark, PinMarks } from './postMarks';
import { getPreviewUri } from './postPreview';
import { communitySharedStyles } from '../../media/communitySharedStyles';
import { RepostUserName } from '../../repost/RepostUserName';

interface ProfilePostImageProps {
  post: CommunityPostProfileResponse;
  isMyPost: boolean;
}

/**
 * A change of view renders the parent again; memo spares the tiles whose post is still the same
 * object.
 */
export const ProfilePostImage = memo(function ProfilePostImage({ post, isMyPost }: ProfilePostImageProps) {
  const { altBackground, commonBackground } = useThemedStyles();
  const navigation = useAppNavigation();
  const { id, parent, status, text } = post;
  // A repost with its own text is shown as text even if there is media, so the words of the
  // reposting user stay visible. A repost without text can show the parent's picture, marked with
  // the author's name.
  const picture = parent && text ? undefined : getPreviewUri(post);

  return (
    <StyledTouchableOpacity
      testID={`PROFILE_TILE.${id}`}
      style={[styles.tile, altBackground]}
      onPress={() => navigation.push('CommunityPostDetail', { id })}
    >
      {picture ? (
        <ResizableImage
          file={picture}
          contentFit="cover"
          alt={getReadableText(text || parent?.text || '')}
          style={styles.picture}
        >
          {parent && (
            <RepostUserName
              repost={parent}
              size={12}
              colorVariant="primary400"
              iconColorVariant="primary400"
              containerStyle={[styles.marker, commonBackground]}
            />
          )}
        </ResizableImage>
      ) : (
        <TileTexts post={post} />
      )}
      {status === CommunityPostProfileResponseStatusEnum.Canceled && (
        <View style={communitySharedStyles.warningContainer}>
          <CanceledMark />
        </View>
      )}
      {isMyPost && <PinMarks post={post} colorVariant="white" style={styles.pins} />}
    </StyledTouchableOpacity>
  );
});

/**
 * Picks the texts by what exists. An own post gets up to 6 lines. A repost with text gets the
 * author's name and then up to 3 lines of that text, without the parent's. A repost without text
 * gets up to 3 lines of the parent's text and then the name.
 */
function TileTexts({ post: { parent, text } }: Pick<ProfilePostImageProps, 'post'>) {
  const { repost } = useLocale().translations.community;
  // Uses plain Typography, not ActiveText as in the card, so links and hashtags cannot be pressed
  // separately here.
  const renderText = (words: string, numberOfLines: number) => (
    <Typography size={12} numberOfLines={numberOfLines}>
      {getReadableText(words)}
    </Typography>
  );

  // The notice stands in only if the repost has no text. With a text, a deleted parent goes
  // through the layout below, including the name.
  if (parent?.isDeleted && !text) return <View style={styles.texts}>{renderText(repost.deleted, 6)}</View>;
  return (
    <View style={styles.texts}>
      {!text && !!parent?.text && renderText(parent.text, 3)}
      {parent && <RepostUserName repost={parent} size={12} containerStyle={sharedLayoutStyles.flexGrow0} />}
      {!!text && renderText(text, parent ? 3 : 6)}
    </View>
  );
}

/**
 * With a screen width of 390, a tile is 388 / 3 = 129.33 wide, so three tiles and their gaps fill
 * the row exactly. In the picture style, flex-end puts the repost marker at the bottom edge.
 */
const styles = StyleSheet.create({
  // Three columns with two gaps of 1.
  tile: { width: (screenWidth - 2) / 3, height: 120, overflow: 'hidden' },
  picture: { flex: 1, justifyContent: 'flex-end' },
  marker: { paddingHorizontal: 6, paddingVertical: 3 },
  texts: { flex: 1, justifyContent: 'center', gap: 4, paddingHorizontal: 8 },
  // Dark background, so that the white icons are visible on a light picture.
  pins: {
    position: 'absolute',
    top: 4,
    right: 4,
    padding: 2,
    borderRadius: 8,
    backgroundColor: getHexOpacity(COLORS.secondary700, 40),
  },
});

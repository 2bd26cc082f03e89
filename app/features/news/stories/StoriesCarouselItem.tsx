/*
 * Draws a story cover as a picture with an optional caption on top. The border colour separates
 * read stories from unread ones, and a tap opens the story by its id. The caption colour also
 * selects the background behind the picture.
 */
import { StyleSheet } from 'react-native';

import { StoriesResponseTextColorEnum } from '@/api/content/enumerations';
import type { StoriesResponse } from '@/api/content/storyRecords';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { getTileShape } from '@/ui/kit/cards/getTileShape';
import { SkeletonLoader } from '@/ui/kit/listStates/SkeletonLoader';
import { ResizableImage } from '@/ui/media/images/ResizableImage';
import { COLORS } from '@/ui/theme/palettes';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

/**
 * The carousel calculates its step from this width, so a change here also moves the snap points.
 */
export const STORY_COVER_WIDTH = 108;

/**
 * The colours that a caption may have, as a list that can be searched at runtime.
 */
const captionColors = Object.values(StoriesResponseTextColorEnum);

/** The cover of a story, or a skeleton while `item` is undefined. */
export function StoriesCarouselItem({ item }: { item?: StoriesResponse }) {
  const navigation = useAppNavigation();
  const { secondary400 } = useAppTheme();
  const { primary400BC, secondary500BC, secondary500BG } = useThemedStyles();

  // The skeleton shares `styles.cover` with the real cover, so the strip keeps its size when the
  // stories arrive.
  if (!item) {
    return (
      <SkeletonLoader
        baseColorVariant="altBackground"
        highlightColor={secondary400}
        containerStyle={[styles.cover, primary400BC]}
      />
    );
  }

  const { id, isRead, imageUrl, buttonText, textColor } = item;
  // A missing or unknown colour becomes white, so `Typography` never gets a variant outside the
  // list.
  const captionColor = captionColors.find((color) => color === textColor) ?? 'white';
  // With an empty or missing caption, screen readers get a general label instead. A cover without
  // an id is disabled, because the `Story` route could not find its story.
  return (
    <StyledTouchableOpacity
      testID={`STORY_COVER.${id}`}
      accessibilityLabel={buttonText || localizedStrings.screenReader.stories}
      disabled={!id}
      style={[styles.cover, isRead ? secondary500BC : primary400BC]}
      onPress={() => navigation.navigate('Story', { id })}
    >
      <ResizableImage
        file={imageUrl}
        contentFit="cover"
        style={[styles.picture, captionColor === 'white' ? styles.underWhite : secondary500BG]}
      />
      {!!buttonText && (
        <Typography size={12} fontWeight={600} numberOfLines={6} colorVariant={captionColor}>
          {buttonText}
        </Typography>
      )}
    </StyledTouchableOpacity>
  );
}

/**
 * The padding of 8 applies to the caption only. The picture is positioned absolutely and keeps a
 * distance of 2 from the border: of the width of 108, the borders take 2 and the distances 4,
 * which leaves 102.
 */
const styles = StyleSheet.create({
  cover: { ...getTileShape(128), flexGrow: 1, width: STORY_COVER_WIDTH, padding: 8, borderWidth: 1 },
  picture: { position: 'absolute', top: 2, right: 2, bottom: 2, left: 2, borderRadius: 18 },
  // Dark background for the white caption while the picture loads, or if there is none.
  underWhite: { backgroundColor: COLORS.secondary600 },
});

import { StyleSheet } from 'react-native';

import { layoutPadding, screenHeight, screenWidth } from '@/services/constants/layout';
import { getHexOpacity } from '@/services/utils/colors';
import { calcImageHeight } from '@/services/utils/images';
import { COLORS } from '@/ui/theme/palettes';

/** Maximum height of a photo or a video: 9 by 16 at full width. */
export const maxCommunityImageHeight = calcImageHeight(screenWidth, 9, 16);

/** Width of a photo or a video in a highlighted post or a repost. */
export const communityHighlightedMediaWidth = Number((screenWidth - 2 * (layoutPadding + 16)).toFixed(2));

export const communitySharedStyles = StyleSheet.create({
  videoContainer: {
    width: screenWidth,
    minHeight: Math.max(screenHeight / 2, screenWidth),
    maxHeight: maxCommunityImageHeight,
  },
  commentInputBase: { maxHeight: 140 },
  warningContainer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: getHexOpacity(COLORS.secondary100, 50),
    zIndex: 10,
  },
  highlightedImage: { width: communityHighlightedMediaWidth, borderRadius: 12 },
});

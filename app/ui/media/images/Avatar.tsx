/*
 * Shows a round picture of a given diameter, or a profile icon of the same size when `file` yields
 * no URI. The choice looks at `file` alone, so a caller that passes just a `source` gets the icon.
 */
import { memo } from 'react';
import { StyleSheet, type TextStyle } from 'react-native';

import { BORDER_RADIUS_ROUND } from '@/services/constants/layout';
import { getImageUri } from '@/services/utils/images';
import { Typography } from '@/ui/kit/basics/Typography';
import { IconEnum } from '@/ui/theme/icons';
import { COLORS } from '@/ui/theme/palettes';
import { TextColorEnum } from '@/ui/theme/textColors';

import { ResizableImage, type ResizableImageProps } from './ResizableImage';

export interface AvatarProps extends ResizableImageProps {
  /** The diameter. */
  size?: number;
  /** A white border or icon, for coloured backgrounds. */
  isHighlighted?: boolean;
}

export const Avatar = memo(function Avatar({
  file,
  size = 32,
  isHighlighted = false,
  style,
  ...imageProps
}: AvatarProps) {
  if (!getImageUri(file)) {
    return (
      <Typography
        accessibilityLabel={imageProps.accessibilityLabel}
        icon={IconEnum.Profile}
        size={null}
        colorVariant={isHighlighted ? 'white' : TextColorEnum.Secondary}
        style={[{ fontSize: size }, style as TextStyle]}
      />
    );
  }
  // `contentFit` stands before the spread, so a caller can override it. In the style list, `style`
  // can change the size, but the ring comes last and its border wins.
  return (
    <ResizableImage
      contentFit="cover"
      {...imageProps}
      file={file}
      style={[styles.circle, { width: size, height: size }, style, isHighlighted && styles.ring]}
    />
  );
});

const styles = StyleSheet.create({
  circle: { borderRadius: BORDER_RADIUS_ROUND },
  ring: { borderWidth: 1, borderColor: COLORS.secondary100 },
});

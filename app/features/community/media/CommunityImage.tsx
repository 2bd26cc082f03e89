/*
 * Derives a photo's height from its pixel size, crop frame and resize mode, and passes it on with
 * the matching content fit.
 */
import { StyleSheet } from 'react-native';

import { type ImageResponse, ImageResponseResizeModeEnum } from '@/api/client/ImageResponse';
import { screenWidth } from '@/services/constants/layout';
import { ResizableImage, type ResizableImageProps } from '@/ui/media/images/ResizableImage';

import { getPhotoHeight } from './getPhotoHeight';

export interface CommunityImageProps
  extends
    Omit<ResizableImageProps, 'file' | 'resizeMode' | 'contentFit'>,
    Pick<ImageResponse, 'aspectRatio' | 'resizeMode'> {
  file?: ImageResponse | null;
  /** Set it if `style` makes the photo narrower than the screen. */
  widthFromStyle?: number;
}

/** Shows a photo with the crop that its author has chosen. */
export function CommunityImage({
  file,
  aspectRatio = file?.aspectRatio,
  resizeMode = file?.resizeMode,
  widthFromStyle,
  style,
  ...imageProps
}: CommunityImageProps) {
  // The two explicit values follow the spread, so a caller's choice replaces the one in the file.
  // A null file spreads to nothing, which gives the full frame height. `style` comes after this
  // height below and can still replace it.
  const height = getPhotoHeight({ ...file, aspectRatio, resizeMode }, screenWidth, widthFromStyle);
  return (
    <ResizableImage
      {...imageProps}
      file={file}
      contentFit={resizeMode === ImageResponseResizeModeEnum.Contain ? 'contain' : 'cover'}
      style={[styles.photo, { height }, style]}
    />
  );
}

const styles = StyleSheet.create({ photo: { width: screenWidth, flexGrow: 1 } });

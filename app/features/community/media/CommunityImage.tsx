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
  /** Where `style` narrows the photo. */
  widthFromStyle?: number;
}

/** A post's photo in the frame and the fit that its author has chosen; the record's own by default. */
export function CommunityImage({
  file,
  aspectRatio = file?.aspectRatio,
  resizeMode = file?.resizeMode,
  widthFromStyle,
  style,
  ...imageProps
}: CommunityImageProps) {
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

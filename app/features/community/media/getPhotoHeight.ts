import {
  type ImageResponse,
  ImageResponseAspectRatioEnum,
  ImageResponseResizeModeEnum,
} from '@/api/client/ImageResponse';
import { calcImageHeight } from '@/services/utils/images';

type FramedPhoto = Partial<Pick<ImageResponse, 'width' | 'height' | 'aspectRatio' | 'resizeMode'>>;

/**
 * Height in a post, limited by the crop frame. The frame is always as wide as the screen, even if the photo is
 * narrower.
 */
export function getPhotoHeight(photo: FramedPhoto, screenWidth: number, shownWidth = screenWidth): number {
  const { width, height, aspectRatio, resizeMode } = photo;
  const frameHeight =
    aspectRatio === ImageResponseAspectRatioEnum.Rectangle
      ? calcImageHeight(screenWidth, 9, 16)
      : screenWidth;
  if (!width || !height) return frameHeight;
  if (width >= height && resizeMode === ImageResponseResizeModeEnum.Cover) return frameHeight;
  return Math.min(frameHeight, calcImageHeight(shownWidth, width, height));
}

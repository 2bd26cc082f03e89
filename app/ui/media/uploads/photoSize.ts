import { Image } from 'react-native';

import type { ImageSize } from '@/platform/imageTools/types';
import type { PickedMedia } from '@/platform/photoPicker/types';

const MAX_PHOTO_SIDE_PX = 1920;

const measure = (uri: string) =>
  new Promise<ImageSize>((resolve, reject) => {
    Image.getSize(uri, (width, height) => resolve({ width, height }), reject);
  });

/**
 * Returns the size of the uploaded photo: scaled down to the maximum, never up. If the picker did not report the
 * size, the file is measured.
 */
export async function getPhotoSize(photo: PickedMedia): Promise<ImageSize> {
  const { width, height } = photo.width && photo.height ? photo : await measure(photo.uri);
  const scale = Math.min(1, MAX_PHOTO_SIDE_PX / Math.max(width, height));
  return { width: width * scale, height: height * scale };
}

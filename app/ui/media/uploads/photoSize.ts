import { Image } from 'react-native';

import type { ImageSize } from '@/platform/imageTools/types';
import type { PickedMedia } from '@/platform/photoPicker/types';

/** Longest side of an uploaded photo in pixels. */
const MAX_PHOTO_SIZE = 1920;

const measure = (uri: string) =>
  new Promise<ImageSize>((resolve, reject) => {
    Image.getSize(uri, (width, height) => resolve({ width, height }), reject);
  });

/** Scales a photo down, never up. One whose size the picker has not told is measured, to keep its shape. */
export async function getPhotoSize(photo: PickedMedia): Promise<ImageSize> {
  const { width, height } = photo.width && photo.height ? photo : await measure(photo.uri);
  const scale = Math.min(1, MAX_PHOTO_SIZE / Math.max(width, height));
  return { width: width * scale, height: height * scale };
}

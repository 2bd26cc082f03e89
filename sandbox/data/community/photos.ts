/*
 * Wraps generated pictures as media files of the community API. The exported helpers differ in the
 * picture's shape and pass any framing on to `toFile`.
 */
import type { ImageResponse } from '@/api/client/ImageResponse';
import type { MediaFileResponse } from '@/api/community/mediaRecords';

import { landscape, ORIGIN, picture, square } from '../../pictures/pictures';

/**
 * Framing is spread over the image, so its fields win, and leaving it out changes nothing. The
 * file id ignores framing: the same image framed twice keeps one id.
 */
const toFile = (
  image: ImageResponse & { id: string },
  framing?: Partial<ImageResponse>,
): MediaFileResponse => ({
  id: `file-${image.id}`,
  mimetype: 'image/svg+xml',
  image: { ...image, ...framing },
});

export const squarePhoto = (name: string) => toFile(square(name));

/** Cropped to a square, which is the app's default. */
export const widePhoto = (name: string, framing?: Partial<ImageResponse>) =>
  toFile(landscape(name), { aspectRatio: 'square', ...framing });

export const tallPhoto = (name: string, framing?: Partial<ImageResponse>) =>
  toFile(picture(ORIGIN, name, 900, 1200), framing);

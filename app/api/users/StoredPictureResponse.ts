import type { ImageResponse } from '@/api/client/ImageResponse';

export interface StoredPictureResponse {
  id: string;
  /** `original` is the path of the full-size picture in the images service. */
  image: ImageResponse & { original: string };
}

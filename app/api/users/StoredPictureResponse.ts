import type { ImageResponse } from '@/api/client/ImageResponse';

/** A picture that the user has uploaded. */
export interface StoredPictureResponse {
  id: string;
  /** `original` is the path of the full-size picture under the images service. */
  image: ImageResponse & { original: string };
}

/*
 * Describes publications and their tags as the content service returns them.
 */
import type { ImageResponse } from '@/api/client/ImageResponse';

export interface PublicationTagResponse {
  id: string;
  name: string;
}

/** News, an event or an offer. */
export interface PublicationResponse {
  id: string;
  name: string;
  /**
   * From here to `buttonLink`, the fields can be null or absent. `tags` is required, so an
   * untagged publication needs an empty array.
   */
  publishedAt?: string | null;
  previewImage?: ImageResponse | null;
  previewText?: string | null;
  detailImage?: ImageResponse | null;
  detailText?: string | null;
  buttonText?: string | null;
  buttonLink?: string | null;
  tags: PublicationTagResponse[];
}

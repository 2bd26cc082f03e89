import type { ImageResponse } from '@/api/client/ImageResponse';

export interface PublicationTagResponse {
  id: string;
  name: string;
}

/** A piece of news, an event or an offer. */
export interface PublicationResponse {
  id: string;
  name: string;
  publishedAt?: string | null;
  /** Of the cards in lists. */
  previewImage?: ImageResponse | null;
  previewText?: string | null;
  /** Of the publication's own screen. */
  detailImage?: ImageResponse | null;
  detailText?: string | null;
  buttonText?: string | null;
  buttonLink?: string | null;
  tags: PublicationTagResponse[];
}

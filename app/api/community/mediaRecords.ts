import type { ImageResponse } from '@/api/client/ImageResponse';

export interface MediaFileResponse {
  /** Send this id in lists such as `imageIds`. */
  id: string;
  /** Contains "video/" if the file is a video. */
  mimetype: string;
  image?: ImageResponse;
  video?: {
    fullUrlOriginal: string;
    /** Preview picture of a video. */
    preview?: ImageResponse;
  };
}

/**
 * Header picture of a profile. Some responses contain the picture's fields directly, others in a nested
 * record.
 */
export interface CommunityBackground extends Partial<ImageResponse> {
  /** Send this id as `backgroundImageId`. */
  id: string;
  image?: ImageResponse;
}

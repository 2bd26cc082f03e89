import type { ImageResponse } from '@/api/client/ImageResponse';

export interface MediaFileResponse {
  /** Send this id in lists such as `imageIds`. */
  id: string;
  /** Contains "video/" if the file is a video. */
  mimetype: string;
  image?: ImageResponse;
  video?: {
    fullUrlOriginal: string;
    preview?: ImageResponse;
  };
}

/** Some responses contain the fields of the picture directly, others in `image`. */
export interface CommunityBackground extends Partial<ImageResponse> {
  /** Send this id as `backgroundImageId`. */
  id: string;
  image?: ImageResponse;
}

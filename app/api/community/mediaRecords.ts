import type { ImageResponse } from '@/api/client/ImageResponse';

/** An uploaded picture or video. */
export interface MediaFileResponse {
  /** What id lists such as `imageIds` send back. */
  id: string;
  /** Contains "video/" for a video. */
  mimetype: string;
  image?: ImageResponse;
  video?: {
    fullUrlOriginal: string;
    /** Shown before playback. */
    preview?: ImageResponse;
  };
}

/** Header picture of a profile: the picture itself or a record that wraps it. */
export interface CommunityBackground extends Partial<ImageResponse> {
  /** Sent back as `backgroundImageId`. */
  id: string;
  image?: ImageResponse;
}

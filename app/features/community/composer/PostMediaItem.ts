import type { ImageResponse } from '@/api/client/ImageResponse';

/** One stored photo or video of a post that is being written. */
export interface PostMediaItem {
  /** Of the stored file. */
  id: string;
  /** MIME type. */
  type: string;
  uri: string;
  /** A still picture of a video. */
  preview?: { uri: string };
  image?: ImageResponse | null;
  video?: { fullUrlOriginal: string; preview?: ImageResponse | null } | null;
}

import type { ImageResponse } from '@/api/client/ImageResponse';
import type { MediaFileResponse } from '@/api/community/mediaRecords';
import { getImageUri } from '@/services/utils/images';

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

export const MAX_POST_MEDIA = 5;

export function toPostMediaItem(media: MediaFileResponse): PostMediaItem {
  const { id, mimetype: type, image, video } = media;
  const previewUri = getImageUri(video?.preview);
  return {
    id,
    type,
    uri: getImageUri(media) ?? '',
    image,
    video,
    ...(previewUri && { preview: { uri: previewUri } }),
  };
}

/** The address of the picture that stands for the item. */
export const getStillUri = ({ preview, uri }: PostMediaItem): string => preview?.uri ?? uri;

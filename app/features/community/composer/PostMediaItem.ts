import type { ImageResponse } from '@/api/client/ImageResponse';
import type { MediaFileResponse } from '@/api/community/mediaRecords';
import { getImageUri } from '@/services/utils/images';

/** An uploaded photo or video of a post that is being written. */
export interface PostMediaItem {
  /** File id of the upload. */
  id: string;
  type: string;
  uri: string;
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

/** The preview image of a video, or the photo itself. */
export const getThumbnailUri = ({ preview, uri }: PostMediaItem): string => preview?.uri ?? uri;

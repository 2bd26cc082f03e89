import { getFileSize } from '@/platform/files';
import { resizeImage } from '@/platform/imageTools';
import type { MediaKind, PickedMedia } from '@/platform/photoPicker/types';
import { compressVideo } from '@/platform/videoTools';

import { getPhotoSize } from './photoSize';

/** Longest side of an uploaded video in pixels. */
const MAX_VIDEO_SIZE = 1080;

/** A copy small enough to upload. A photo keeps the file size that the picker told. */
export async function prepareMedia(kind: MediaKind, media: PickedMedia): Promise<PickedMedia> {
  if (kind === 'video') {
    const uri = await compressVideo(media.uri, { maxSize: MAX_VIDEO_SIZE });
    return { ...media, uri, fileSize: await getFileSize(uri) };
  }
  const { uri } = await resizeImage(media.uri, await getPhotoSize(media));
  return { ...media, uri };
}

import { getFileSize } from '@/platform/files';
import { resizeImage } from '@/platform/imageTools';
import type { MediaKind, PickedMedia } from '@/platform/photoPicker/types';
import { compressVideo } from '@/platform/videoTools';

import { getPhotoSize } from './photoSize';

const MAX_VIDEO_SIDE_PX = 1080;

/** Creates a copy that is small enough to upload. For a photo, `fileSize` stays that of the original. */
export async function prepareMedia(kind: MediaKind, media: PickedMedia): Promise<PickedMedia> {
  if (kind === 'video') {
    const uri = await compressVideo(media.uri, { maxSize: MAX_VIDEO_SIDE_PX });
    return { ...media, uri, fileSize: await getFileSize(uri) };
  }
  const { uri } = await resizeImage(media.uri, await getPhotoSize(media));
  return { ...media, uri };
}

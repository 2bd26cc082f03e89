import { ImageResponseAspectRatioEnum, ImageResponseResizeModeEnum } from '@/api/client/ImageResponse';
import { FileControllerCreatePathEnum } from '@/api/files/FileControllerCreatePathEnum';
import type { LocalFile } from '@/platform/files/types';
import { makeVideoStill } from '@/platform/videoTools';
import { FilesApi } from '@/services/backend/registry/files';
import { VideoApi } from '@/services/backend/registry/videos';
import { aLogger } from '@/services/logger/aLogger';
import { readRecord } from '@/services/query/responses';

import { isVideo } from '../../media/isVideo';
import type { PostMediaItem } from '../PostMediaItem';

const { CommunityPosts, VideosPreviews } = FileControllerCreatePathEnum;
const { Square } = ImageResponseAspectRatioEnum;
const { Contain, Cover } = ImageResponseResizeModeEnum;

const STILL = { time: 2000, maxSize: 1000 };

const uploadFiles = (assets: LocalFile[]) =>
  Promise.all(
    assets.map(async (asset) => {
      const [aspectRatio, resizeMode] = isVideo(asset.type) ? [] : [Square, Cover];
      return readRecord(await FilesApi.fileControllerCreate(CommunityPosts, asset, aspectRatio, resizeMode));
    }),
  );

async function savePreview(videoId: string, still: LocalFile) {
  const { id: previewId } = readRecord(
    await FilesApi.fileControllerCreate(VideosPreviews, still, Square, Contain),
  );
  await VideoApi.videoControllerSetPreview(videoId, { previewId });
}

/** Creates a preview image on the device. Its upload runs in the background. */
async function getLocalPreview(videoUri: string, videoId: string): Promise<LocalFile> {
  const { uri, type } = await makeVideoStill(videoUri, STILL);
  const still = { uri, type, name: uri.slice(uri.lastIndexOf('/') + 1) };
  savePreview(videoId, still).catch(aLogger.debugError);
  return still;
}

/** Uploads all files and keeps their order. Fails if one upload fails. */
export async function uploadMedia(assets: LocalFile[]): Promise<PostMediaItem[]> {
  const items: PostMediaItem[] = [];
  for (const { id, mimetype: type, fullUrl: uri, image, video } of await uploadFiles(assets)) {
    const preview = isVideo(type) ? await getLocalPreview(uri, id) : undefined;
    items.push({ id, type, uri, preview, image, video });
  }
  return items;
}

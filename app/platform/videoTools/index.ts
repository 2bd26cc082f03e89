/*
 * Shrinks videos and takes still frames from them on the phone.
 */
import { getThumbnailAsync } from 'expo-video-thumbnails';

import { resizeImage } from '../imageTools';
import { fitWithin } from './fitWithin';
import type { CompressVideo, MakeVideoStill } from './types';

export const compressVideo: CompressVideo = async (uri, { maxSize }) => {
  const { Video } = await import('react-native-compressor');
  return Video.compress(uri, { compressionMethod: 'manual', maxSize });
};

export const makeVideoStill: MakeVideoStill = async (uri, { time, maxSize }) => {
  const still = await getThumbnailAsync(uri, { time, quality: 1 });
  const size = fitWithin(still, maxSize);
  // Resized only if too large: a 1920×1080 frame with `maxSize` 1280 becomes 1280×720, while a
  // 640×360 one is returned as it was extracted.
  const result = size.width < still.width ? await resizeImage(still.uri, size) : still;
  return { uri: result.uri, type: 'image/jpeg', width: result.width, height: result.height };
};

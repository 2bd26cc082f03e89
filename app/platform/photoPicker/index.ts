import { type ImagePickerAsset, launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker';
import { Platform } from 'react-native';

import type { MediaKind, PickedMedia, PickFromLibrary, TakeWithCamera } from './types';

const mediaTypes = { photo: 'images', video: 'videos' } as const;
const defaultTypes = { photo: 'image/jpeg', video: 'video/mp4' };

// expo-image-picker returns milliseconds on the phone and seconds in the browser.
const DURATION_UNITS = Platform.OS === 'web' ? 1 : 1000;

const toPickedMedia = (kind: MediaKind, asset: ImagePickerAsset): PickedMedia => ({
  uri: asset.uri,
  fileName: asset.fileName ?? asset.uri.split('/').pop() ?? '',
  type: asset.mimeType ?? defaultTypes[kind],
  width: asset.width,
  height: asset.height,
  fileSize: asset.fileSize ?? 0,
  duration: (asset.duration ?? 0) / DURATION_UNITS,
});

export const pickFromLibrary: PickFromLibrary = async ({ kind, limit }) => {
  const { assets } = await launchImageLibraryAsync({
    mediaTypes: mediaTypes[kind],
    allowsMultipleSelection: limit !== 1,
    selectionLimit: limit,
    orderedSelection: true,
    quality: 1,
  });
  // The browser's file dialog ignores the limit.
  return (assets ?? []).slice(0, limit > 0 ? limit : undefined).map((asset) => toPickedMedia(kind, asset));
};

export const takeWithCamera: TakeWithCamera = async ({ kind, maxDuration = 0 }) => {
  const { assets } = await launchCameraAsync({
    mediaTypes: mediaTypes[kind],
    videoMaxDuration: maxDuration,
    quality: 1,
  });
  const asset = assets?.[0];
  return asset && toPickedMedia(kind, asset);
};

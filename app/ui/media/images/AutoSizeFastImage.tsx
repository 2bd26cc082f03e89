import type { ImageLoadEventData } from 'expo-image';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { calcImageHeight } from '@/services/utils/images';

import { getAddress, type ImageFile, ResizableImage, type ResizableImageProps } from './ResizableImage';
import { useProtectedSource } from './useProtectedSource';

interface ImageSize {
  width: number;
  height: number;
}

/** Picture sizes by URL, so that a picture that was loaded before gets its height at once. */
const loadedSizes = new Map<string, ImageSize>();

export interface AutoSizeFastImageProps extends Omit<ResizableImageProps, 'contentFit' | 'isHidden'> {
  /** The height follows from the width and the picture's aspect ratio. */
  width: number;
  /** If the record contains the picture's size, the height is known before the picture is loaded. */
  file?: ImageFile | null;
  /** The height until the picture's size is known. */
  defaultHeight?: number;
  /** Sends the user's access token, for pictures that only the user may see. */
  withAuth?: boolean;
}

function getOwnSize(file: ImageFile | null | undefined): ImageSize | undefined {
  if (!file || typeof file === 'string') return undefined;
  const { width, height } = file as Partial<ImageSize>;
  return width && height && width > 0 && height > 0 ? { width, height } : undefined;
}

/** Shows the whole picture in the given width, with the height of its aspect ratio. */
export function AutoSizeFastImage({
  width,
  file,
  source,
  defaultHeight,
  withAuth = false,
  onLoad,
  onError,
  style,
  ...imageProps
}: AutoSizeFastImageProps) {
  const own = useProtectedSource(file, withAuth);
  const shownSource = source || own.source;
  const address = getAddress(shownSource);

  const ownSize = getOwnSize(file);
  const [loadedSize, setLoadedSize] = useState(() => loadedSizes.get(address ?? ''));
  const size = ownSize ?? loadedSize;
  const height = size ? calcImageHeight(width, size.width, size.height) : defaultHeight;

  const handleLoad = (event: ImageLoadEventData) => {
    const loaded = { width: event.source.width, height: event.source.height };
    if (loaded.width && loaded.height) {
      if (address) loadedSizes.set(address, loaded);
      setLoadedSize(loaded);
    }
    onLoad?.(event);
  };

  return (
    <ResizableImage
      {...imageProps}
      contentFit="contain"
      file={file}
      isHidden={!height}
      source={shownSource}
      style={[{ width }, height ? { height } : styles.unmeasured, style]}
      onError={(event) => {
        own.handleFailure();
        onError?.(event);
      }}
      onLoad={ownSize ? undefined : handleLoad}
    />
  );
}

const styles = StyleSheet.create({
  // A scroll view has no height to fill, and the phone does not load a picture into an empty box.
  unmeasured: { height: '100%', minHeight: 24 },
});

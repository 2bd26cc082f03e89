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

/** Sizes by address, so that a picture seen before is drawn in its place at once. */
const loadedSizes = new Map<string, ImageSize>();

export interface AutoSizeFastImageProps extends Omit<ResizableImageProps, 'contentFit' | 'isHidden'> {
  /** The height follows from it. */
  width: number;
  /** A record that tells the picture's size settles the height before anything is loaded. */
  file?: ImageFile | null;
  /** Until the picture's size is known. */
  defaultHeight?: number;
  /** Sends the user's access token along, for pictures that only their owner may see. */
  withAuth?: boolean;
}

function getOwnSize(file: ImageFile | null | undefined): ImageSize | undefined {
  if (!file || typeof file === 'string') return undefined;
  const { width, height } = file as Partial<ImageSize>;
  return width && height && width > 0 && height > 0 ? { width, height } : undefined;
}

/** A whole picture of a given width, as high as its proportions ask for. */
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
  // In a scroll view there is no height to fill, and the phone loads no picture into an empty box.
  unmeasured: { height: '100%', minHeight: 24 },
});

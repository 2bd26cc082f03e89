import { Image, type ImageErrorEventData, type ImageProps } from 'expo-image';
import { type ReactNode, useContext, useMemo, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { getImageUri, getOriginalUrl, type MediaRecord } from '@/services/utils/images';

import { ImageSpinner } from './ImageSpinner';
import { SharpImagesContext } from './SharpImagesContext';

/** A URL, a stored picture, or a record with one in `image`. */
export type ImageFile = string | MediaRecord;

export interface ResizableImageProps extends Omit<ImageProps, 'style' | 'children'> {
  /** Used when `source` is missing or cannot be loaded. */
  file?: ImageFile | null;
  /** Hides the picture, but not the spinner, while its size is not known yet. */
  isHidden?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

function getFileSource(file: ImageFile, hasFailed: boolean): string | undefined {
  return hasFailed && typeof file === 'object' ? getOriginalUrl(file) : getImageUri(file);
}

export function getAddress(source: ImageProps['source']): string | undefined {
  if (typeof source === 'string') return source;
  return source && typeof source === 'object' && 'uri' in source ? getImageUri(source.uri) : undefined;
}

/** A source object without a valid URL. */
const lacksAddress = (source: ImageProps['source']) =>
  !!source && typeof source === 'object' && 'uri' in source && !getAddress(source);

/** A cached picture with a loading spinner. If its scaled copy cannot be loaded, the original is shown. */
export function ResizableImage({
  file,
  source: givenSource,
  isHidden = false,
  style,
  children,
  accessibilityLabel,
  alt = '',
  onLoadEnd,
  onError,
  ...imageProps
}: ResizableImageProps) {
  const source = lacksAddress(givenSource) ? undefined : givenSource;
  const isSharp = useContext(SharpImagesContext);
  const [isLoading, setIsLoading] = useState(true);
  // List cells are reused for other pictures, so a failure is stored with the picture's URL.
  const address = getAddress(source) ?? getImageUri(file) ?? '';
  const headers = source && typeof source === 'object' && 'headers' in source ? source.headers : undefined;
  // With a new token, a protected picture is tried again.
  const attempt = `${address} ${headers?.Authorization}`;
  const [failedAttempt, setFailedAttempt] = useState<string>();
  const hasFailed = failedAttempt === attempt;
  const fileUri = file ? getFileSource(file, hasFailed) : undefined;
  const fileSource = useMemo(() => (headers ? { uri: fileUri, headers } : fileUri), [fileUri, headers]);
  const shownSource = file && (hasFailed || !source) ? fileSource : source;

  const handleLoadEnd = () => {
    onLoadEnd?.();
    setIsLoading(false);
  };
  const handleError = (event: ImageErrorEventData) => {
    onError?.(event);
    setFailedAttempt(attempt);
  };

  return (
    <View style={[styles.box, style]}>
      <Image
        // In the browser, a picture stays hidden after an error, also when it loads with a new token. The key
        // remounts it.
        key={headers?.Authorization}
        allowDownscaling={!isSharp}
        // The browser would drag the picture instead of scrolling the list.
        draggable={false}
        // Like on the phone. With lazy loading, cards outside the screen would keep their spinner in the browser.
        loading="eager"
        recyclingKey={address}
        // Pictures that only the user may see must not stay on the disk after the user has signed out.
        cachePolicy={headers?.Authorization ? 'memory' : undefined}
        {...imageProps}
        accessibilityLabel={accessibilityLabel ?? alt}
        source={shownSource}
        style={[StyleSheet.absoluteFill, isHidden && styles.hidden]}
        onError={handleError}
        onLoadEnd={handleLoadEnd}
      />
      {!!shownSource && isLoading && <ImageSpinner />}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ box: { overflow: 'hidden' }, hidden: { opacity: 0 } });

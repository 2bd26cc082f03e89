import { Image, type ImageErrorEventData, type ImageProps } from 'expo-image';
import { type ReactNode, useContext, useMemo, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { getImageUri, getOriginalUrl, type MediaRecord } from '@/services/utils/images';

import { ImageSpinner } from './ImageSpinner';
import { SharpImagesContext } from './SharpImagesContext';

/** An address, a stored picture, or a record that holds one as `image`. */
export type ImageFile = string | MediaRecord;

export interface ResizableImageProps extends Omit<ImageProps, 'style' | 'children'> {
  /** Takes the place of `source` when there is none or when it cannot be loaded. */
  file?: ImageFile | null;
  /** Keeps the picture unseen while its place is not settled. The spinner shows all the same. */
  isHidden?: boolean;
  /** Of the box that the picture fills. */
  style?: StyleProp<ViewStyle>;
  /** Drawn over the picture. */
  children?: ReactNode;
}

function getFileSource(file: ImageFile, hasFailed: boolean): string | undefined {
  return hasFailed && typeof file === 'object' ? getOriginalUrl(file) : getImageUri(file);
}

export function getAddress(source: ImageProps['source']): string | undefined {
  if (typeof source === 'string') return source;
  return source && typeof source === 'object' && 'uri' in source ? getImageUri(source.uri) : undefined;
}

/** A source of nothing but an address, which has none that can be asked for. */
const lacksAddress = (source: ImageProps['source']) =>
  !!source && typeof source === 'object' && 'uri' in source && !getAddress(source);

/** A cached picture with a spinner; a copy that fails to load gives way to the picture in full size. */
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
  // List cells are used again for other pictures: a failure belongs to its picture, not to the cell.
  const address = getAddress(source) ?? getImageUri(file) ?? '';
  const headers = source && typeof source === 'object' && 'headers' in source ? source.headers : undefined;
  // With another token a protected picture gets another chance.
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
        // In a browser a picture that has failed stays hidden, also once a new token has brought it.
        key={headers?.Authorization}
        allowDownscaling={!isSharp}
        // A browser would begin to drag the picture itself where a list or a viewer should move.
        draggable={false}
        // As on the phone. A browser would leave the spinner turning on every card outside the screen.
        loading="eager"
        recyclingKey={address}
        // What only its owner may see must not stay on the disk after them.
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

import { Image, type ImageContentFit } from 'expo-image';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { GaragePlaceholderCar } from '@/ui/media/artwork/GaragePlaceholderCar';

interface CarPictureProps {
  uri?: string | null;
  contentFit?: ImageContentFit;
  /** Must set the size. */
  style: StyleProp<ViewStyle>;
}

/** A car's picture from the catalogue, or a placeholder if it is missing or cannot be loaded. */
export function CarPicture({ uri, contentFit = 'cover', style }: CarPictureProps) {
  const [failedUri, setFailedUri] = useState<string>();
  const hasPicture = !!uri && uri !== failedUri;
  // Stays until the picture has loaded. One that is known from the start is often cached: there, it would only flash.
  const [hasPlaceholder, setHasPlaceholder] = useState(!hasPicture);
  if (!hasPicture && !hasPlaceholder) setHasPlaceholder(true);

  return (
    <View aria-hidden style={style}>
      {hasPlaceholder && <GaragePlaceholderCar />}
      {hasPicture && (
        <Image
          source={{ uri }}
          contentFit={contentFit}
          style={StyleSheet.absoluteFill}
          onError={() => setFailedUri(uri)}
          onLoad={() => setHasPlaceholder(false)}
        />
      )}
    </View>
  );
}

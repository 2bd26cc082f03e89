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
  return (
    <View aria-hidden style={style}>
      {uri && uri !== failedUri ? (
        <Image
          source={{ uri }}
          contentFit={contentFit}
          style={StyleSheet.absoluteFill}
          onError={() => setFailedUri(uri)}
        />
      ) : (
        <GaragePlaceholderCar />
      )}
    </View>
  );
}

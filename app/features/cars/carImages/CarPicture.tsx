import { Image, type ImageContentFit } from 'expo-image';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { GaragePlaceholderCar } from '@/ui/media/artwork/GaragePlaceholderCar';

interface CarPictureProps {
  uri?: string | null;
  contentFit?: ImageContentFit;
  /** Gives the size. */
  style: StyleProp<ViewStyle>;
}

/** A car's picture from the catalogue; the placeholder when it has none, or the picture cannot be had. */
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

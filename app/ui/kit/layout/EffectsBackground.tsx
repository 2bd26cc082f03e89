import { Image, StyleSheet, View } from 'react-native';

import { screenWidth } from '@/services/constants/layout';
import { calcImageHeight } from '@/services/utils/images';
import { EFFECTS_IMAGE_ASPECT } from '@/ui/theme/effectsBackgrounds';
import { useAppTheme } from '@/ui/theme/useAppTheme';

/** The background picture of the effects theme. Render it first in its parent, so that it is behind the rest. */
export function EffectsBackground({ variant }: { variant: keyof typeof EFFECTS_IMAGE_ASPECT }) {
  const { backgroundImage, backgroundImageStatic } = useAppTheme();
  const [width, height] = EFFECTS_IMAGE_ASPECT[variant];
  const source = variant === 'long' ? backgroundImage : backgroundImageStatic;
  if (!source) return null;

  // Clipped, because in the browser a picture higher than the content would increase the scroll height.
  return (
    <View style={styles.clip}>
      <Image
        source={source}
        resizeMode="cover"
        style={{ width: screenWidth, height: calcImageHeight(screenWidth, width, height) }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  clip: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
});

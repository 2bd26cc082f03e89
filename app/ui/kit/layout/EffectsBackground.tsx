import { Image, StyleSheet, View } from 'react-native';

import { screenWidth } from '@/services/constants/layout';
import { calcImageHeight } from '@/services/utils/images';
import { EFFECTS_IMAGE_ASPECT } from '@/ui/theme/effectsBackgrounds';
import { useAppTheme } from '@/ui/theme/useAppTheme';

/** The picture of the effects theme, behind whatever is drawn after it in the same parent. */
export function EffectsBackground({ variant }: { variant: keyof typeof EFFECTS_IMAGE_ASPECT }) {
  const { backgroundImage, backgroundImageStatic } = useAppTheme();
  const [width, height] = EFFECTS_IMAGE_ASPECT[variant];
  const source = variant === 'long' ? backgroundImage : backgroundImageStatic;
  if (!source) return null;

  // Clipped, because in the browser a picture that is longer than the content would add to its scroll length.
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

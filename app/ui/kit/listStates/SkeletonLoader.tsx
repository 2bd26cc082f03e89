import { LinearGradient } from 'expo-linear-gradient';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';

import { getHexOpacity } from '@/services/utils/colors';
import type { ThemedViewStyleName } from '@/ui/theme/themedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

const BAND_WIDTH = 150;
const BAND_START = -300;

export interface SkeletonLoaderProps {
  containerStyle?: StyleProp<ViewStyle>;
  /** The style with the block's background colour. */
  baseColorVariant?: ThemedViewStyleName;
  /** In the format "#rrggbb"; shown with half opacity. */
  highlightColor?: string;
}

/** A placeholder block with a band of light that moves across it. */
export function SkeletonLoader({
  containerStyle,
  baseColorVariant = 'commonBackground',
  highlightColor,
}: SkeletonLoaderProps) {
  const { secondary600, commonBackground } = useAppTheme();
  const baseStyle = useThemedStyles()[baseColorVariant];
  const baseColor = 'backgroundColor' in baseStyle ? baseStyle.backgroundColor : commonBackground;

  return (
    <View aria-hidden aria-busy style={[styles.block, baseStyle, containerStyle]}>
      <Animated.View style={[styles.track, sweep]}>
        <LinearGradient
          colors={[baseColor, getHexOpacity(highlightColor ?? secondary600, 50), baseColor]}
          start={{ x: 0, y: 0.5 }}
          end={{ x: 1, y: 0.5 }}
          style={styles.band}
        />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { overflow: 'hidden' },
  // As long as the path of the band: moving it by its own width is one pass over a block of any size.
  track: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: BAND_START,
    right: -BAND_WIDTH,
    pointerEvents: 'none',
  },
  band: { width: BAND_WIDTH, height: '100%' },
});

const sweep = {
  animationName: { from: { transform: [{ translateX: '0%' }] }, to: { transform: [{ translateX: '100%' }] } },
  animationDuration: 1800,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in-out',
} satisfies CSSAnimationProperties;

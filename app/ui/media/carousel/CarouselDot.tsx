/*
 * Draws one page dot that stretches and changes colour while its index is the active one. The
 * shared index drives the animation, so a page change needs no React render.
 */
import { StyleSheet } from 'react-native';
import Animated, {
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
} from 'react-native-reanimated';

import { useAppTheme } from '@/ui/theme/useAppTheme';

const WIDTH = 6;
const ACTIVE_WIDTH = 24;

export interface DotColors {
  dotColor?: string;
  activeDotColor?: string;
}

interface CarouselDotProps extends DotColors {
  index: number;
  currentActiveIndex: SharedValue<number>;
}

export function CarouselDot({ index, currentActiveIndex, dotColor, activeDotColor }: CarouselDotProps) {
  const appTheme = useAppTheme();
  const color = dotColor ?? appTheme.secondary400;
  const activeColor = activeDotColor ?? appTheme.commonIcon;

  // The colour follows the animated width, not the index, so the two cannot drift apart: at a
  // width of 15, halfway from 6 to 24, the colour is halfway too.
  const width = useDerivedValue(() => withTiming(currentActiveIndex.get() === index ? ACTIVE_WIDTH : WIDTH));
  const animatedStyle = useAnimatedStyle(() => ({
    width: width.get(),
    backgroundColor: interpolateColor(width.get(), [WIDTH, ACTIVE_WIDTH], [color, activeColor]),
  }));

  return <Animated.View style={[styles.dot, animatedStyle]} />;
}

const styles = StyleSheet.create({ dot: { height: 6, borderRadius: 3, margin: 4 } });

/*
 * Draws two arcs over each other: a full track and a coloured arc that grows from the left.
 * `useVisibleAnimation` supplies the ref, which it measures, and the animated value, which sets
 * how much of the upper arc is drawn without a React render per frame. The colour follows the
 * target `progress`, not the animated value, so it is final from the first frame.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedProps,
} from 'react-native-reanimated';
import Svg, { G, Path } from 'react-native-svg';

import { AnimatedPath } from '@/ui/kit/vectors/animatedVectors';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import { getProgressBarColor, type ProgressBounds } from './getProgressBarColor';
import { useVisibleAnimation } from './useVisibleAnimation';

interface ZavozTelematicsIndicatorProgressProps extends ProgressBounds {
  progress?: number;
  minValue?: number;
  maxValue?: number;
  /** Width of the gauge. Its height is half of it. */
  size?: number;
  strokeWidth?: number;
  /** By default, the colour depends on the bounds. */
  progressColor?: string;
  /** Scroll offset of the screen, to start the animation only when the gauge is visible. */
  scrollOffsetSV?: SharedValue<number>;
  style?: StyleProp<ViewStyle>;
}

/** A half-circle gauge, positioned absolutely at the top of its parent. */
export const ZavozTelematicsIndicatorProgress = memo(function ZavozTelematicsIndicatorProgress({
  progress = 0,
  minValue = 0,
  maxValue = 100,
  size = 58,
  strokeWidth = 4,
  progressColor,
  scrollOffsetSV,
  style,
  ...bounds
}: ZavozTelematicsIndicatorProgressProps) {
  const theme = useAppTheme();
  const { ref, value } = useVisibleAnimation(progress, scrollOffsetSV);
  const middle = size / 2;
  // Half the stroke lies outside the radius, so it is taken off to keep the arc inside the width.
  // With size 58 and stroke 4, the radius is 27 and the arc runs from x = 2 to x = 56.
  const radius = (size - strokeWidth) / 2;
  // Half a circumference, about 84.8 for radius 27. As the dash length, it makes one dash cover
  // the whole arc.
  const length = Math.PI * radius;
  const [left, right] = [`${middle - radius} ${middle}`, `${middle + radius} ${middle}`];

  // An offset of `length` hides the arc and 0 shows it all. For 25 between 0 and 100 the offset is
  // about 63.6, which leaves a quarter visible. Clamping holds values outside the range at the
  // ends.
  const animatedProps = useAnimatedProps(() => ({
    strokeDashoffset: interpolate(value.get(), [minValue, maxValue], [length, 0], Extrapolation.CLAMP),
  }));

  // `collapsable={false}` keeps the native view on Android, where a view may otherwise be
  // flattened away and could not be measured.
  return (
    <Animated.View ref={ref} collapsable={false} style={[styles.gauge, style]}>
      <Svg width={size} height={middle}>
        <G fill="none" strokeWidth={strokeWidth} strokeLinecap="round" strokeDasharray={[length, length]}>
          <Path d={`M ${right} A ${radius} ${radius} 0 1 0 ${left}`} stroke={theme.secondary400} />
          <AnimatedPath
            d={`M ${left} A ${radius} ${radius} 1 0 1 ${right}`}
            stroke={progressColor ?? getProgressBarColor(progress, bounds, theme)}
            animatedProps={animatedProps}
          />
        </G>
      </Svg>
    </Animated.View>
  );
});

/**
 * Without pointer events, touches reach whatever lies under the gauge.
 */
const styles = StyleSheet.create({
  gauge: { position: 'absolute', top: 0, zIndex: 10, pointerEvents: 'none' },
});

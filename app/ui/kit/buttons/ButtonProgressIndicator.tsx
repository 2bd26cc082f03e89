import { StyleSheet, View, type ViewStyle } from 'react-native';
import {
  interpolate,
  type SharedValue,
  useAnimatedProps,
  useDerivedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import Svg, { LinearGradient, Stop } from 'react-native-svg';

import { useLayout } from '@/ui/kit/layout/useLayout';
import { AnimatedPath } from '@/ui/kit/vectors/animatedVectors';
import { Defs } from '@/ui/media/artwork/Defs';
import { useGradientId } from '@/ui/media/artwork/useGradientId';
import { styleColors } from '@/ui/text/styleColors';
import { DARK_COLORS } from '@/ui/theme/palettes';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import { getProgressBorderPaths } from './progressBorderPaths';

/** The time in milliseconds in which the border fades in before it starts to grow. */
export const DEFAULT_PROGRESS_INIT_DURATION = 250;
/** The time in milliseconds that the border then needs to surround the button. */
export const DEFAULT_PROGRESS_DURATION = 750;

const STROKE_WIDTH = 4;

interface ProgressBorderProps {
  isPressedSharedValue: SharedValue<boolean>;
  progressDuration?: number;
  initAnimationDuration?: number;
  progressColor?: string;
}

export interface ButtonProgressIndicatorProps extends ProgressBorderProps {
  borderRadius: ViewStyle['borderRadius'];
  elementBorderWidth?: number;
}

/**
 * A border that grows clockwise around a button while it is held, and shrinks after the release. Render it inside the
 * button, which it fills and measures.
 */
export function ButtonProgressIndicator({
  borderRadius,
  elementBorderWidth = 0,
  ...border
}: ButtonProgressIndicatorProps) {
  const { onLayout, width, height } = useLayout();
  return (
    // Absolute children are positioned inside the button's own border, so the inset is negative.
    <View style={[styles.box, { inset: -elementBorderWidth }]} onLayout={onLayout}>
      {width > 0 && height > 0 && (
        <ProgressBorder
          {...border}
          width={Math.round(width)}
          height={Math.round(height)}
          borderRadius={typeof borderRadius === 'number' ? borderRadius : 0}
        />
      )}
    </View>
  );
}

function ProgressBorder({
  width,
  height,
  borderRadius,
  isPressedSharedValue,
  progressDuration = DEFAULT_PROGRESS_DURATION,
  initAnimationDuration = DEFAULT_PROGRESS_INIT_DURATION,
  progressColor,
}: ProgressBorderProps & { width: number; height: number; borderRadius: number }) {
  const { isLight } = useAppTheme();
  const color = progressColor || (isLight ? styleColors.mainBlue : DARK_COLORS.primary400);
  const gradientId = useGradientId();
  const { halfPerimeter, canvasWidth, canvasHeight, ...paths } = getProgressBorderPaths(
    width,
    height,
    borderRadius,
  );

  const progress = useDerivedValue(() =>
    isPressedSharedValue.get()
      ? withDelay(initAnimationDuration, withTiming(1, { duration: progressDuration }))
      : withTiming(0, { duration: progressDuration }),
  );
  const opacity = useDerivedValue(() =>
    isPressedSharedValue.get()
      ? withTiming(1, { duration: initAnimationDuration })
      : withDelay(progressDuration, withTiming(0, { duration: initAnimationDuration })),
  );

  // The dash is as long as the whole half. Its offset moves it, so that only the completed part is visible.
  const rightProps = useAnimatedProps(() => ({
    strokeDashoffset: interpolate(progress.get(), [0, 0.5], [halfPerimeter, 0], 'clamp'),
    strokeOpacity: opacity.get(),
  }));
  const leftProps = useAnimatedProps(() => ({
    strokeDashoffset: interpolate(progress.get(), [0.5, 1], [halfPerimeter, 0], 'clamp'),
    strokeOpacity: opacity.get(),
  }));
  const dotProps = useAnimatedProps(() => ({ strokeOpacity: opacity.get() }));

  const half = { strokeWidth: STROKE_WIDTH, strokeDasharray: [halfPerimeter, halfPerimeter] };

  return (
    <Svg
      width={canvasWidth}
      height={canvasHeight}
      viewBox={`0 0 ${canvasWidth} ${canvasHeight}`}
      fill="none"
      style={[styles.canvas]}
    >
      <Defs>
        <LinearGradient id={gradientId('right')} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={color} stopOpacity={1} />
          <Stop offset="1" stopColor={color} stopOpacity={0.5} />
        </LinearGradient>
        <LinearGradient id={gradientId('left')} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={color} stopOpacity={0} />
          <Stop offset="1" stopColor={color} stopOpacity={0.5} />
        </LinearGradient>
      </Defs>
      <AnimatedPath
        {...half}
        d={paths.right}
        stroke={`url(#${gradientId('right')})`}
        animatedProps={rightProps}
      />
      <AnimatedPath
        {...half}
        d={paths.left}
        stroke={`url(#${gradientId('left')})`}
        animatedProps={leftProps}
      />
      <AnimatedPath
        d={paths.startDot}
        stroke={color}
        strokeWidth={STROKE_WIDTH}
        strokeLinecap="round"
        animatedProps={dotProps}
      />
    </Svg>
  );
}

const styles = StyleSheet.create({
  box: { position: 'absolute', zIndex: 999, pointerEvents: 'none' },
  canvas: { position: 'absolute', top: -8, left: -8, margin: 2, overflow: 'visible' },
});

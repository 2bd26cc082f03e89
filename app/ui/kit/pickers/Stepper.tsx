/*
 * Shows progress through a sequence of steps as a thin bar. Each render computes the target width
 * from the step, and an effect animates the shared width towards it, so going back shrinks the bar
 * in the same way.
 */
import { useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { layoutWidth } from '@/services/constants/layout';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { useAppTheme } from '@/ui/theme/useAppTheme';

const MIN_WIDTH = layoutWidth / 10;

export interface StepperProps {
  /** Starts at 0. */
  step: number;
  stepsCount: number;
  trackStyle?: StyleProp<ViewStyle>;
  thumpStyle?: StyleProp<ViewStyle>;
}

/** A progress bar for several steps, as wide as the standard content of a screen. */
export function Stepper({ step, stepsCount, trackStyle, thumpStyle }: StepperProps) {
  const { primary300, secondary300 } = useAppTheme();
  // With a `layoutWidth` of 360, the first of 4 steps gives 90, while the first of 20 would give
  // 18 and is raised to 36. A count of 0 is treated as 1 to avoid a division by zero.
  const target = Math.max((layoutWidth * (step + 1)) / Math.max(stepsCount, 1), MIN_WIDTH);

  // Starts at the target, so the bar does not grow from 0 when it appears.
  const width = useSharedValue(target);
  useEffect(() => {
    width.set(withTiming(target, { duration: 300 }));
  }, [target, width]);
  const widthStyle = useAnimatedStyle(() => ({ width: width.get() }));

  return (
    <View
      role="progressbar"
      aria-label={localizedStrings.screenReader.steps}
      aria-valuemin={0}
      aria-valuemax={stepsCount}
      aria-valuenow={step + 1}
      style={[styles.track, { backgroundColor: secondary300 }, trackStyle]}
    >
      <Animated.View style={[{ backgroundColor: primary300 }, thumpStyle, widthStyle]} />
    </View>
  );
}

const styles = StyleSheet.create({ track: { flexDirection: 'row', height: 1 } });

import { memo, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';

import { localizedStrings } from '@/services/locale/localizedStrings';
import { Typography } from '@/ui/kit/basics/Typography';
import { useAppTheme } from '@/ui/theme/useAppTheme';

const STEPPER_DOT_DIMS = 20;
const TRACK_HEIGHT = 2;
const LABEL_WIDTH = 100;
/** Wider than the labels at both ends, which are close to the screen edge. */
const INNER_LABEL_WIDTH = 120;
/** Colours the dot when the line has reached it. */
const DOT_DELAY_MS = 150;

interface StepperWithDotsProps {
  optionLabels: readonly string[];
  activeStep: number;
}

export const StepperWithDots = memo(function StepperWithDots({
  optionLabels,
  activeStep,
}: StepperWithDotsProps) {
  const { primary400, secondary400 } = useAppTheme();
  const width = useSharedValue(0);
  const gaps = optionLabels.length - 1 || 1;
  const progress = useAnimatedStyle(() => {
    const stepWidth = Math.max(width.get() - STEPPER_DOT_DIMS, 0) / gaps;
    return { width: withTiming(stepWidth * activeStep + STEPPER_DOT_DIMS / 2) };
  }, [activeStep, gaps]);

  return (
    <View
      role="progressbar"
      aria-label={localizedStrings.screenReader.steps}
      aria-valuemin={0}
      aria-valuemax={optionLabels.length}
      aria-valuenow={activeStep}
      aria-valuetext={optionLabels[activeStep]}
      style={styles.stepper}
      onLayout={({ nativeEvent }) => width.set(nativeEvent.layout.width)}
    >
      <View style={[styles.line, styles.track, { backgroundColor: secondary400 }]}>
        <Animated.View style={[styles.line, { backgroundColor: primary400 }, progress]} />
      </View>
      <View style={styles.dots}>
        {optionLabels.map((label, index) => (
          <StepperDot
            key={label}
            label={label}
            isActive={index <= activeStep}
            labelWidth={index % gaps ? INNER_LABEL_WIDTH : LABEL_WIDTH}
          />
        ))}
      </View>
    </View>
  );
});

function StepperDot({
  label,
  labelWidth,
  isActive,
}: {
  label: string;
  labelWidth: number;
  isActive: boolean;
}) {
  const { primary400, secondary200 } = useAppTheme();
  const activity = useSharedValue(0);
  useEffect(
    () => activity.set(isActive ? withDelay(DOT_DELAY_MS, withTiming(1)) : withTiming(0)),
    [activity, isActive],
  );
  const color = useAnimatedStyle(
    () => ({ backgroundColor: interpolateColor(activity.get(), [0, 1], [secondary200, primary400]) }),
    [primary400, secondary200],
  );

  return (
    <View style={styles.column}>
      <Animated.View style={[styles.dot, color]} />
      <View style={{ width: labelWidth }}>
        <Typography keepsWords size={12} textAlign="center">
          {label}
        </Typography>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  stepper: { width: '85%', minHeight: 52, alignSelf: 'center', marginTop: STEPPER_DOT_DIMS },
  line: { height: TRACK_HEIGHT, borderRadius: 2 },
  track: { overflow: 'hidden' },
  dots: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: -(STEPPER_DOT_DIMS + TRACK_HEIGHT) / 2,
  },
  column: { width: STEPPER_DOT_DIMS, alignItems: 'center', gap: 4 },
  dot: { width: STEPPER_DOT_DIMS, height: STEPPER_DOT_DIMS, borderRadius: STEPPER_DOT_DIMS / 2 },
});

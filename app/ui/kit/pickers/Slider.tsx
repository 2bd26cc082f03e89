/*
 * Draws a track with a filled part, optional dots at its ends and a thumb, all driven by one
 * shared step. The track measures its own width on layout, and the thumb receives both shared
 * values and writes the step while it is dragged. The fill and the first dot only read them, so
 * they follow the finger without a React render. The owner hears about a new step only through
 * `onSlidingComplete`.
 */
import {
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { cornerRadius } from '@/services/constants/layout';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import { getStepWidth } from './sliderSteps';
import { SliderThumb } from './SliderThumb';

/**
 * The remaining view props go to the track, not to the outer box. `onLayout` is excluded because
 * the track needs it to measure itself.
 */
export interface SliderProps extends Omit<ViewProps, 'style' | 'children' | 'onLayout'> {
  accessibilityLabel: string;
  min?: number;
  max?: number;
  defaultValue?: number;
  /**
   * Not called during a drag, only at its end or after a change through the accessibility actions.
   */
  onSlidingComplete: (step: number) => void;
  /** Shows dots at both ends. */
  showCorners?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  /** The style of the filled part of the track. */
  thumbContainerStyles?: StyleProp<ViewStyle>;
}

export function Slider({
  accessibilityLabel,
  min = 1,
  max = 10,
  defaultValue = 10,
  onSlidingComplete,
  showCorners = true,
  containerStyle,
  style,
  thumbContainerStyles,
  ...trackProps
}: SliderProps) {
  const { primary400, secondary500 } = useAppTheme();
  // 0 until the first layout; later layouts, for example after a rotation, update it.
  const trackWidth = useSharedValue(0);
  // `defaultValue` counts only at the first render. A later change of the prop does not move the
  // slider.
  const step = useSharedValue(defaultValue);

  // If one step is 30 wide and `min` is 1, step 4 fills 90. At `min` the fill has no width.
  const fillStyle = useAnimatedStyle(
    () => ({ width: (step.get() - min) * getStepWidth({ min, max }, trackWidth.get()) }),
    [min, max],
  );
  // The target changes only when the step reaches or leaves `min`, so the first dot fades between
  // its two colours there and keeps its colour on moves between higher steps.
  const startProgress = useDerivedValue(() => withTiming(step.get() <= min ? 0 : 1), [min]);
  const startStyle = useAnimatedStyle(
    () => ({ backgroundColor: interpolateColor(startProgress.get(), [0, 1], [secondary500, primary400]) }),
    [primary400, secondary500],
  );

  // `fillStyle` stands last, so that `thumbContainerStyles` cannot replace the computed width.
  return (
    <View style={[styles.box, containerStyle]}>
      <View
        {...trackProps}
        style={[styles.track, { backgroundColor: secondary500 }, style]}
        onLayout={({ nativeEvent }: LayoutChangeEvent) => trackWidth.set(nativeEvent.layout.width)}
      >
        <Animated.View
          style={[styles.fill, { backgroundColor: primary400 }, thumbContainerStyles, fillStyle]}
        />
        {showCorners && (
          <>
            <Animated.View style={[styles.end, styles.start, startStyle]} />
            <View style={[styles.end, styles.finish, { backgroundColor: secondary500 }]} />
          </>
        )}
        <SliderThumb
          label={accessibilityLabel}
          min={min}
          max={max}
          defaultValue={defaultValue}
          step={step}
          trackWidth={trackWidth}
          onSlidingComplete={onSlidingComplete}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // High enough for the thumb and its number, which are below the track.
  box: { height: 44, marginTop: 32, marginBottom: 10 },
  track: { justifyContent: 'center', width: '100%', height: 6, borderRadius: cornerRadius },
  fill: { height: '100%', borderRadius: cornerRadius },
  end: { position: 'absolute', width: 16, height: 16, borderRadius: cornerRadius },
  start: { left: -9 },
  finish: { right: -7 },
});

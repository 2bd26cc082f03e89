/*
 * Draws the thumb with its number and turns drags and accessibility actions into steps. During a
 * drag, the UI thread computes the finger's position and writes the step that belongs to it into
 * the shared `step`, which moves the thumb. A reaction copies the step into React state for the
 * number and the accessibility value. `dragBase` holds the position from which the next drag
 * counts, so code that changes the step outside a drag must update it too.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { Typography } from '@/ui/kit/basics/Typography';
import { IconEnum } from '@/ui/theme/icons';

import { getAdjustableProps } from './getAdjustableProps';
import { getStepAt, getStepWidth } from './sliderSteps';

interface SliderThumbProps {
  label: string;
  min: number;
  max: number;
  defaultValue: number;
  step: SharedValue<number>;
  trackWidth: SharedValue<number>;
  onSlidingComplete: (step: number) => void;
}

export function SliderThumb({
  label,
  min,
  max,
  defaultValue,
  step,
  trackWidth,
  onSlidingComplete,
}: SliderThumbProps) {
  /** The position of the finger, which may be beyond the ends of the track. */
  const position = useSharedValue(0);
  const dragBase = useSharedValue(0);
  const touchX = useSharedValue(0);

  const [shownStep, setShownStep] = useState(defaultValue);
  useAnimatedReaction(
    () => step.get(),
    (current, previous) => {
      // The first run has no previous value and is skipped, since the state already starts with
      // `defaultValue`.
      if (previous !== null && current !== previous) scheduleOnRN(setShownStep, current);
    },
  );
  // The next drag starts at the thumb, also after the width of the track has changed.
  useAnimatedReaction(
    () => getStepWidth({ min, max }, trackWidth.get()),
    (stepWidth) => dragBase.set((step.get() - min) * stepWidth),
    [min, max],
  );

  // The pan becomes active only after the finger has moved 4 points sideways, so a mere tap
  // changes nothing. `onBegin` already runs at the touch, which is why the starting point is
  // stored there.
  const drag = Gesture.Pan()
    .hitSlop(8)
    .activeOffsetX([-4, 4])
    .onBegin(({ absoluteX }) => {
      touchX.set(absoluteX);
      position.set(dragBase.get());
    })
    // Not `translationX`, which lacks the distance that the finger moved before the gesture became active.
    .onUpdate(({ absoluteX }) => {
      // With the thumb at 90, a touch at 200 that moves to 235 gives 90 + 235 - 200 = 125.
      position.set(dragBase.get() + absoluteX - touchX.get());
      step.set(getStepAt(position.get(), { min, max }, trackWidth.get()));
    })
    .onEnd(() => {
      dragBase.set(position.get());
      // Gesture callbacks run on the UI thread, so the owner's function has to be scheduled on the
      // React Native thread. It is called even if the drag ended at the step where it began.
      scheduleOnRN(onSlidingComplete, step.get());
    });

  const changeBy = (change: number) => {
    // Limited to the range: at step 10 with `max` 10, a change of 1 gives 10 again, and the owner
    // is not called.
    const next = Math.min(Math.max(shownStep + change, min), max);
    if (next === shownStep) return;
    step.set(next);
    dragBase.set((next - min) * getStepWidth({ min, max }, trackWidth.get()));
    onSlidingComplete(next);
  };

  // The same formula as the width of the slider's fill, so the fill ends at the centre of the
  // thumb. Change both together.
  const thumbStyle = useAnimatedStyle(
    () => ({
      transform: [{ translateX: (step.get() - min) * getStepWidth({ min, max }, trackWidth.get()) }],
    }),
    [min, max],
  );

  return (
    <GestureDetector gesture={drag}>
      <Animated.View
        accessibilityLabel={label}
        aria-valuemin={min}
        aria-valuemax={max}
        aria-valuenow={shownStep}
        {...getAdjustableProps(changeBy)}
        style={[styles.thumb, thumbStyle]}
      >
        <Typography icon={IconEnum.Wheel} style={styles.wheel} />
        <Typography style={styles.number}>{shownStep}</Typography>
      </Animated.View>
    </GestureDetector>
  );
}

/**
 * `left` is minus half of `width`; changing one without the other would shift the thumb away from
 * its step.
 */
const styles = StyleSheet.create({
  // Below the track, centred at the step.
  thumb: { position: 'absolute', zIndex: 10, top: 5, left: -16, alignItems: 'center', width: 32 },
  wheel: { fontSize: 30, lineHeight: 30 },
  number: { marginTop: -2 },
});

import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  clamp,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import type { TextSize } from '@/ui/kit/basics/Typography';
import { useLayout } from '@/ui/kit/layout/useLayout';
import { uiKitSharedStyles } from '@/ui/theme/sharedStyles';

import { AnimatedClimatePickerItem } from './AnimatedClimatePickerItem';
import { getAdjustableProps } from './getAdjustableProps';

const VISIBLE_CELLS = 3;
/** After a swipe, the strip continues as far as it would move in this time, in seconds. */
const SWIPE_TIME_S = 0.12;
const DRAG_DISTANCE = 8;
const glide = { duration: 250, easing: Easing.out(Easing.cubic) };

interface ValueStripProps {
  labels: readonly string[];
  /** The index of the selected cell, which is in the middle unless the user drags the strip. */
  index: number;
  /** Called with the index of the middle cell during a drag, and with undefined at its end. */
  onPass: (index: number | undefined) => void;
  onPick: (index: number) => void;
  isDisabled: boolean;
  accessibilityLabel: string;
  textSize?: TextSize;
  testID?: string;
}

/**
 * The moving part of `ValuePicker`. It uses a gesture, because a scroll view in a browser does not report whether the
 * user or the code has moved it, nor when the movement has ended.
 */
export function ValueStrip({
  labels,
  index,
  onPass,
  onPick,
  isDisabled,
  accessibilityLabel,
  textSize,
  testID,
}: ValueStripProps) {
  const { onLayout, width } = useLayout();
  const cellWidth = width / VISIBLE_CELLS;
  const lastIndex = Math.max(labels.length - 1, 0);
  // In cells and not in pixels, so that a new width does not change it.
  const position = useSharedValue(index);
  const grabbedPosition = useSharedValue(index);
  const middleIndex = useSharedValue(index);
  const [isHeld, setIsHeld] = useState(false);

  useEffect(() => {
    if (isHeld) return;
    middleIndex.set(index);
    position.set(withTiming(index, glide));
  }, [index, isHeld, middleIndex, position]);

  const release = (pickedIndex?: number) => {
    if (pickedIndex !== undefined) onPick(pickedIndex);
    onPass(undefined);
    setIsHeld(false);
  };

  const drag = Gesture.Pan()
    .enabled(!isDisabled && cellWidth > 0)
    .activeOffsetX([-DRAG_DISTANCE, DRAG_DISTANCE])
    .onStart(() => {
      grabbedPosition.set(position.get());
      scheduleOnRN(setIsHeld, true);
    })
    .onUpdate(({ translationX }) => {
      const held = clamp(grabbedPosition.get() - translationX / cellWidth, 0, lastIndex);
      position.set(held);
      if (Math.round(held) === middleIndex.get()) return;
      middleIndex.set(Math.round(held));
      scheduleOnRN(onPass, Math.round(held));
    })
    .onEnd(({ velocityX }, isCompleted) => {
      const target = Math.round(clamp(position.get() - (velocityX * SWIPE_TIME_S) / cellWidth, 0, lastIndex));
      scheduleOnRN(release, isCompleted ? target : undefined);
    });

  const shift = useAnimatedStyle(
    () => ({ transform: [{ translateX: (1 - position.get()) * cellWidth }] }),
    [cellWidth],
  );

  return (
    <GestureDetector gesture={drag} touchAction="pan-y">
      <View
        testID={testID}
        aria-label={accessibilityLabel}
        aria-valuemin={0}
        aria-valuemax={lastIndex}
        aria-valuenow={index}
        aria-valuetext={labels[index]}
        {...getAdjustableProps((step) => onPick(index + step), isDisabled)}
        style={[styles.window, isDisabled && uiKitSharedStyles.opacity50]}
        onLayout={onLayout}
      >
        <Animated.View aria-hidden style={[styles.cells, shift]}>
          {cellWidth > 0 &&
            labels.map((label, cell) => (
              <View key={cell} style={[styles.cell, { width: cellWidth }]}>
                <AnimatedClimatePickerItem value={cell} activeSharedValue={middleIndex} size={textSize}>
                  {label}
                </AnimatedClimatePickerItem>
              </View>
            ))}
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, height: 52, overflow: 'hidden' },
  cells: { position: 'absolute', top: 0, bottom: 0, left: 0, flexDirection: 'row' },
  cell: { alignItems: 'center', justifyContent: 'center' },
});

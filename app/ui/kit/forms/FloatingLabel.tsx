import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { Typography } from '@/ui/kit/basics/Typography';
import type { TextColorName } from '@/ui/theme/themedStyles';

import { FIELD_HEIGHT } from './TextField';

const DURATION = { duration: 200 };
const RESTING_OFFSET = 12;
const RAISED_OFFSET = 35;

interface FloatingLabelProps {
  /** Referenced by the control, as its name for screen readers. */
  id: string;
  text: string;
  isRaised: boolean;
  isFocused: boolean;
  colorVariant: TextColorName;
  /** With several lines the label must move further. */
  controlHeight: number;
  endSpace: number;
}

/** A label in the place of the text, which moves up when the field has a text or the focus. */
export function FloatingLabel({
  id,
  text,
  isRaised,
  isFocused,
  colorVariant,
  controlHeight,
  endSpace,
}: FloatingLabelProps) {
  const wantedOffset = isRaised ? RAISED_OFFSET + Math.max(controlHeight - FIELD_HEIGHT, 0) : RESTING_OFFSET;
  const wantedScale = isRaised ? 0.9 : 1;
  // Starts in its final position, so that it does not move over the value when a prefilled form opens.
  const offset = useSharedValue(wantedOffset);
  const scale = useSharedValue(wantedScale);

  // No animation for a value that was selected or set by code, as the label would move over it.
  const isSudden = isRaised && !isFocused;
  useEffect(() => {
    offset.set(isSudden ? wantedOffset : withTiming(wantedOffset, DURATION));
    scale.set(isSudden ? wantedScale : withTiming(wantedScale, DURATION));
  }, [isSudden, wantedOffset, wantedScale, offset, scale]);

  const animatedStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: -offset.get() }, { scale: scale.get() }],
  }));

  return (
    <Animated.View style={[styles.label, { right: endSpace }, animatedStyle]}>
      <Typography
        nativeID={id}
        size={isRaised ? 12 : 14}
        colorVariant={colorVariant}
        numberOfLines={isRaised ? 1 : 2}
      >
        {text}
      </Typography>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  label: {
    position: 'absolute',
    zIndex: 1,
    bottom: 0,
    left: 0,
    transformOrigin: 'left',
    pointerEvents: 'none',
  },
});

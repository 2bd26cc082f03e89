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
  /** Names the control for screen readers. */
  id: string;
  text: string;
  isRaised: boolean;
  isFocused: boolean;
  colorVariant: TextColorName;
  /** A control of several lines carries the label up. */
  controlHeight: number;
  endSpace: number;
}

/** Lies where the text will stand, and makes way for it. */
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
  // It starts in its place, or it would fly over the value of a form that opens filled.
  const offset = useSharedValue(wantedOffset);
  const scale = useSharedValue(wantedScale);

  // Nor does it fly over a value that is picked or preset later.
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

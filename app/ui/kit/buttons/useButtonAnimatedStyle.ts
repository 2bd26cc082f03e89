/*
 * Supplies a button's animated background and border, which follow one shared progress value from
 * the rest colours to the pressed ones. The hook returns that value for the caller to drive; the
 * animated style reads it and mixes the two colours.
 */
import { interpolateColor, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';

import { type ButtonStyleVariantEnum, getButtonStyleKey, getIsPrimaryButton } from './buttonStyleVariants';
import { useButtonThemedStyles } from './buttonThemedStyles';

interface Options {
  styleVariant: ButtonStyleVariantEnum;
  isDisabledStyle?: boolean;
  defaultBackgroundColor?: string;
  defaultBorderColor?: string;
}

function mixColors(progress: number, rest: string, pressed: string) {
  'worklet';
  // A transparent background stays transparent at any progress, so on an outlined button only the
  // border changes.
  if (rest === 'transparent') return rest;
  // Gamma 1 mixes the channels linearly: halfway between 100 and 200 is 150.
  return interpolateColor(progress, [0, 1], [rest, pressed], 'RGB', { gamma: 1 });
}

/**
 * For pressables that animate their colours on the UI thread. The caller animates `pressedSharedValue` between 0 and
 * 1, and not at all while disabled.
 */
export function useButtonAnimatedStyle({
  styleVariant,
  isDisabledStyle = false,
  defaultBackgroundColor,
  defaultBorderColor,
}: Options) {
  const pressedSharedValue = useSharedValue(0);
  const themedStyles = useButtonThemedStyles();

  const rest = themedStyles[getButtonStyleKey(styleVariant, { disabled: isDisabledStyle })];
  const pressed = themedStyles[getButtonStyleKey(styleVariant, { pressed: true })];
  // The caller's colour replaces only the rest colour, and not while disabled. Because of `||`, an
  // empty string counts as not given.
  const restBackground = (!isDisabledStyle && defaultBackgroundColor) || rest.backgroundColor;
  const restBorder = (!isDisabledStyle && defaultBorderColor) || rest.borderColor;

  const animatedStyle = useAnimatedStyle(
    () => ({
      backgroundColor: mixColors(pressedSharedValue.get(), restBackground, pressed.backgroundColor),
      borderColor: mixColors(pressedSharedValue.get(), restBorder, pressed.borderColor),
    }),
    [restBackground, restBorder, pressed],
  );

  return { pressedSharedValue, animatedStyle, isPrimary: getIsPrimaryButton(styleVariant) };
}

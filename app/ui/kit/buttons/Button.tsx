import { type ComponentProps, useState } from 'react';
import type { GestureResponderEvent, Pressable, StyleProp, ViewStyle } from 'react-native';

import { colorFading, FadingPressable } from '@/ui/kit/basics/colorFading';
import { pointerEventsStyles } from '@/ui/kit/basics/pointerEventsStyles';

import { buttonCommonStyles } from './buttonLayoutStyles';
import { ButtonStyleVariantEnum, getButtonStyleKey } from './buttonStyleVariants';
import { useButtonThemedStyles } from './buttonThemedStyles';

export interface ButtonProps extends Omit<ComponentProps<typeof Pressable>, 'style' | 'disabled'> {
  styleVariant?: ButtonStyleVariantEnum;
  disabled?: boolean;
  /** Keeps the enabled look while `disabled`. */
  ignoreDisabledStyle?: boolean;
  /** `defaultBackgroundColor` and `defaultBorderColor` apply only while the button is not pressed or disabled. */
  defaultBackgroundColor?: string;
  defaultBorderColor?: string;
  style?: StyleProp<ViewStyle>;
}

/** The pressable container of all buttons. Without a text inside, it needs an `accessibilityLabel`. */
export function Button({
  styleVariant = ButtonStyleVariantEnum.Primary,
  disabled = false,
  ignoreDisabledStyle = false,
  defaultBackgroundColor,
  defaultBorderColor,
  onPress,
  onPressIn,
  onPressOut,
  pointerEvents = 'box-only',
  style,
  ...pressableProps
}: ButtonProps) {
  const themedStyles = useButtonThemedStyles();
  const [isPressed, setIsPressed] = useState(false);
  // React Native does not call `onPressOut` for a button that is disabled while held.
  if (disabled && isPressed) setIsPressed(false);

  const stateStyle =
    themedStyles[
      getButtonStyleKey(styleVariant, { pressed: isPressed, disabled: disabled && !ignoreDisabledStyle })
    ];
  const isAtRest = stateStyle === themedStyles[styleVariant];

  const handlePressIn = (event: GestureResponderEvent) => {
    setIsPressed(true);
    onPressIn?.(event);
  };
  const handlePressOut = (event: GestureResponderEvent) => {
    setIsPressed(false);
    onPressOut?.(event);
  };

  return (
    <FadingPressable
      accessibilityRole="button"
      {...pressableProps}
      disabled={disabled}
      // The phone calls `onPress` for a tap that began before the button was disabled.
      onPress={disabled ? undefined : onPress}
      onPressIn={handlePressIn}
      onPressOut={handlePressOut}
      style={[
        buttonCommonStyles.common,
        colorFading,
        stateStyle,
        isAtRest && defaultBackgroundColor ? { backgroundColor: defaultBackgroundColor } : null,
        isAtRest && defaultBorderColor ? { borderColor: defaultBorderColor } : null,
        pointerEventsStyles[pointerEvents],
        style,
      ]}
    />
  );
}

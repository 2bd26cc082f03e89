import { type ComponentProps, useState } from 'react';
import { type GestureResponderEvent, Pressable, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { type CSSTransitionProperties } from 'react-native-reanimated';

import { buttonCommonStyles } from './buttonLayoutStyles';
import { ButtonStyleVariantEnum, getButtonStyleKey } from './buttonStyleVariants';
import { useButtonThemedStyles } from './buttonThemedStyles';

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

export interface ButtonProps extends Omit<ComponentProps<typeof Pressable>, 'style' | 'disabled'> {
  styleVariant?: ButtonStyleVariantEnum;
  disabled?: boolean;
  /** Takes no presses, yet looks as if it did. */
  ignoreDisabledStyle?: boolean;
  /** Replace the colours at rest only. */
  defaultBackgroundColor?: string;
  defaultBorderColor?: string;
  style?: StyleProp<ViewStyle>;
}

/** The pressable container of every button. Without a text in it, it needs an `accessibilityLabel`. */
export function Button({
  styleVariant = ButtonStyleVariantEnum.Primary,
  disabled = false,
  ignoreDisabledStyle = false,
  defaultBackgroundColor,
  defaultBorderColor,
  onPressIn,
  onPressOut,
  pointerEvents = 'box-only',
  style,
  ...pressableProps
}: ButtonProps) {
  const themedStyles = useButtonThemedStyles();
  const [isPressed, setIsPressed] = useState(false);
  // A button that is disabled while held reports no end of the press.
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
    <AnimatedPressable
      accessibilityRole="button"
      {...pressableProps}
      disabled={disabled}
      onPressIn={handlePressIn}
      onPressOut={handlePressOut}
      style={[
        buttonCommonStyles.common,
        colorTransition,
        stateStyle,
        isAtRest && defaultBackgroundColor ? { backgroundColor: defaultBackgroundColor } : null,
        isAtRest && defaultBorderColor ? { borderColor: defaultBorderColor } : null,
        { pointerEvents },
        style,
      ]}
    />
  );
}

const colorTransition: CSSTransitionProperties = {
  transitionProperty: ['backgroundColor', 'borderColor'],
  transitionDuration: 300,
  transitionTimingFunction: 'ease',
};

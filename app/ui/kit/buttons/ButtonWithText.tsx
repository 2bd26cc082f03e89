/*
 * Shows a button whose only content is a text, or a spinner while it loads. The text doubles as
 * the accessibility label, so the button keeps its name while the spinner replaces the visible
 * words.
 */
import type { StyleProp, TextStyle } from 'react-native';

import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import type { TextSize, TextWeight } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';

import { Button, type ButtonProps } from './Button';
import { ButtonStyleVariantEnum, getButtonStyleKey } from './buttonStyleVariants';
import { ButtonText } from './ButtonText';
import { useButtonTextColorMap } from './buttonThemedStyles';

export interface ButtonWithTextProps extends Omit<ButtonProps, 'children'> {
  text: string;
  size?: TextSize;
  fontWeight?: TextWeight;
  /** Shows a spinner instead of the text. The button can still be tapped unless it is also `disabled`. */
  isLoading?: boolean;
  textStyle?: StyleProp<TextStyle>;
}

export function ButtonWithText({
  text,
  size,
  fontWeight,
  isLoading = false,
  textStyle,
  ...buttonProps
}: ButtonWithTextProps) {
  // Both values are read without being taken out of `buttonProps`, so `Button` still receives them
  // through the spread. The Primary default here applies only to the content.
  const { styleVariant = ButtonStyleVariantEnum.Primary, disabled } = buttonProps;
  const textColors = useButtonTextColorMap();
  // The label and busy state stand before the spread, so a caller's own values win. A disabled,
  // loading Red button takes its spinner colour from `Red-disabled`.
  return (
    <Button accessibilityLabel={text} aria-busy={isLoading} {...buttonProps}>
      {isLoading ? (
        <ActivityIndicator
          size={24}
          color={textColors[getButtonStyleKey(styleVariant, { disabled })]}
          style={sharedLayoutStyles.flex}
        />
      ) : (
        <ButtonText
          size={size}
          fontWeight={fontWeight}
          styleVariant={styleVariant}
          disabled={disabled}
          style={textStyle}
        >
          {text}
        </ButtonText>
      )}
    </Button>
  );
}

import { StyleSheet } from 'react-native';

import { Typography, type TypographyProps } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useUIKitTheme } from '@/ui/theme/useUIKitTheme';

import { ButtonStyleVariantEnum, getButtonStyleKey } from './buttonStyleVariants';
import { type ButtonContentColorMap, useButtonTextColorMap } from './buttonThemedStyles';

export interface ButtonTextProps extends TypographyProps {
  styleVariant?: ButtonStyleVariantEnum;
  disabled?: boolean;
  doNotFlex?: boolean;
}

const getTextColorStyles = (colors: ButtonContentColorMap) =>
  StyleSheet.create(
    Object.fromEntries(Object.entries(colors).map(([key, color]) => [key, { color }])) as Record<
      string,
      { color: string }
    >,
  );

export function ButtonText({
  styleVariant = ButtonStyleVariantEnum.Primary,
  disabled = false,
  doNotFlex = false,
  style,
  ...typographyProps
}: ButtonTextProps) {
  const colorStyles = useUIKitTheme('ButtonText', getTextColorStyles, useButtonTextColorMap());
  return (
    <Typography
      keepsWords={!typographyProps.icon}
      textAlign="center"
      {...typographyProps}
      style={[
        !doNotFlex && sharedLayoutStyles.flex,
        colorStyles[getButtonStyleKey(styleVariant, { disabled })],
        style,
      ]}
    />
  );
}

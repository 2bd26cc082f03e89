import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import { type TextSize, type TextWeight, Typography } from '@/ui/kit/basics/Typography';
import type { ThemeColors } from '@/ui/theme/appTheme';
import { type IconGlyph, IconEnum } from '@/ui/theme/icons';
import { COLORS } from '@/ui/theme/palettes';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';
import { useUIKitTheme } from '@/ui/theme/useUIKitTheme';

import { Button, type ButtonProps } from './Button';
import { ButtonIcon } from './ButtonIcon';
import { ButtonIconSizeEnum, iconSizeMap } from './buttonLayoutStyles';
import { ButtonStyleVariantEnum } from './buttonStyleVariants';
import { ButtonText } from './ButtonText';
import { renderPressableChildren } from './renderPressableChildren';

export interface ButtonWithIconProps extends ButtonProps {
  leftIcon?: IconGlyph | null;
  /** Shows the left icon without a coloured tile. */
  simpleLeftIcon?: boolean;
  leftIconSize?: ButtonIconSizeEnum;
  leftIconColor?: string;
  leftIconContainerStyle?: StyleProp<ViewStyle>;
  text?: string;
  textSize?: TextSize;
  fontWeight?: TextWeight;
  textStyle?: StyleProp<TextStyle>;
  doNotFlexText?: boolean;
  /** Shows a spinner instead of the left icon. */
  isLoading?: boolean;
  /** A chevron by default; null shows none. */
  rightIcon?: IconGlyph | null;
}

const lightVariants = new Set([
  ButtonStyleVariantEnum.White,
  ButtonStyleVariantEnum.WhiteBlack,
  ButtonStyleVariantEnum.WhiteSecondary,
  ButtonStyleVariantEnum.WhitePrimary,
]);

/** A menu or action row: icon, label, chevron. */
export function ButtonWithIcon({
  leftIcon,
  simpleLeftIcon = false,
  leftIconSize,
  leftIconColor,
  leftIconContainerStyle,
  text,
  textSize = 16,
  fontWeight = 600,
  textStyle,
  doNotFlexText = false,
  isLoading = false,
  rightIcon = IconEnum.ChevronRight,
  style,
  children,
  ...buttonProps
}: ButtonWithIconProps) {
  const { styleVariant = ButtonStyleVariantEnum.Primary, disabled = false } = buttonProps;
  const { shadow } = useThemedStyles();
  const glyphColors = useUIKitTheme('ButtonWithIcon', getGlyphColors)[styleVariant];

  const renderLeftIcon = (isPressed: boolean) => {
    if (!leftIcon) return null;
    if (!simpleLeftIcon) {
      return (
        <ButtonIcon
          icon={leftIcon}
          color={leftIconColor}
          sizeVariant={leftIconSize}
          styleVariant={styleVariant}
          isPressed={isPressed}
          isDisabled={disabled}
          isLoading={isLoading}
          containerStyle={[styles.tile, leftIconContainerStyle]}
        />
      );
    }
    const size = iconSizeMap[leftIconSize ?? ButtonIconSizeEnum.Medium];
    const color = leftIconColor || glyphColors.left;
    return isLoading ? (
      <ActivityIndicator size={size} color={color} />
    ) : (
      <Typography icon={leftIcon} size={size} color={color} />
    );
  };

  return (
    <Button
      accessibilityLabel={text}
      aria-busy={isLoading}
      {...buttonProps}
      style={[lightVariants.has(styleVariant) && shadow, style]}
    >
      {(state) => (
        <>
          {renderLeftIcon(state.pressed)}
          {!!text && (
            <ButtonText
              styleVariant={styleVariant}
              textAlign="left"
              size={textSize}
              fontWeight={fontWeight}
              disabled={disabled}
              doNotFlex={doNotFlexText}
              style={textStyle}
            >
              {text}
            </ButtonText>
          )}
          {renderPressableChildren(children, state)}
          {!!rightIcon && <Typography icon={rightIcon} size={16} color={glyphColors.right} />}
        </>
      )}
    </Button>
  );
}

const getGlyphColors = (
  theme: ThemeColors,
): Record<ButtonStyleVariantEnum, { left: string; right: string }> => ({
  Primary: { left: COLORS.secondary100, right: COLORS.secondary100 },
  Black: { left: theme.secondary100, right: theme.secondary100 },
  White: { left: theme.primary400, right: theme.secondary400 },
  WhiteBlack: { left: theme.secondary700, right: theme.secondary400 },
  WhiteSecondary: { left: theme.secondary500, right: theme.secondary400 },
  WhitePrimary: { left: COLORS.primary400, right: COLORS.secondary400 },
  Red: { left: COLORS.secondary100, right: COLORS.secondary100 },
  Secondary: { left: theme.primary400, right: theme.primary400 },
  SecondaryBlack: { left: theme.secondary700, right: theme.secondary700 },
  SecondaryWhiteBlack: { left: theme.secondary100, right: theme.secondary100 },
  SecondaryWhite: { left: COLORS.secondary100, right: COLORS.secondary100 },
  SecondaryRed: { left: theme.red300, right: theme.red300 },
});

const styles = StyleSheet.create({ tile: { marginVertical: 8 } });

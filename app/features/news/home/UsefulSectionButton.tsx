/*
 * Builds a square tile on top of the general `Button`, with the text at the upper left and a large
 * icon at the lower right. The tile's size follows the screen width. The icon's colour comes from
 * a map that depends on the theme and is keyed by style variant and disabled state, the same two
 * values that the text receives.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { screenWidth } from '@/services/constants/layout';
import { type TextSize, Typography } from '@/ui/kit/basics/Typography';
import { Button, type ButtonProps } from '@/ui/kit/buttons/Button';
import {
  type ButtonStyleKey,
  ButtonStyleVariantEnum,
  getButtonStyleKey,
} from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonText } from '@/ui/kit/buttons/ButtonText';
import { getTileShape } from '@/ui/kit/cards/getTileShape';
import type { ThemeColors } from '@/ui/theme/appTheme';
import type { IconGlyph } from '@/ui/theme/icons';
import { COLORS } from '@/ui/theme/palettes';
import { useUIKitTheme } from '@/ui/theme/useUIKitTheme';

/** 160 points on a screen with a width of 375. */
export const USEFUL_SECTION_BUTTON_SIZE = (screenWidth * 160) / 375;

/**
 * `children` is left out because the component fills the button itself, with the text and the
 * icon.
 */
export interface UsefulSectionButtonProps extends Omit<ButtonProps, 'children'> {
  text: string;
  textSize?: TextSize;
  textStyle?: StyleProp<TextStyle>;
  icon?: IconGlyph;
  /**
   * Wins over the colour from the map, also when the button is disabled.
   */
  iconColor?: string;
  iconContainerStyle?: StyleProp<ViewStyle>;
}

/** A square button with a large icon, which is clipped by the lower right corner. */
export function UsefulSectionButton({
  text,
  textSize = 20,
  textStyle,
  icon,
  iconColor,
  iconContainerStyle,
  style,
  ...buttonProps
}: UsefulSectionButtonProps) {
  // Both values stay in `buttonProps`, so the spread below still passes them on. The default
  // applies to text and icon only: `Button` does not receive it, so the three agree only while
  // `Button` falls back to the same variant.
  const { styleVariant = ButtonStyleVariantEnum.Primary, disabled } = buttonProps;
  const iconColors = useUIKitTheme('UsefulBlockButton-iconColorMap', getIconColorMap);
  // For example, a disabled `Primary` button uses the entry `Primary-disabled`, which is
  // `COLORS.secondary400`.
  const color = iconColor ?? iconColors[getButtonStyleKey(styleVariant, { disabled })];

  // `style` comes after the square's own style, so a caller can override the size.
  return (
    <Button {...buttonProps} style={[styles.square, style]}>
      <ButtonText
        doNotFlex
        keepsWords
        styleVariant={styleVariant}
        disabled={disabled}
        textAlign="left"
        size={textSize}
        fontWeight={600}
        style={textStyle}
      >
        {text}
      </ButtonText>
      {icon && (
        <View style={[styles.iconBox, iconContainerStyle]}>
          <Typography icon={icon} size={84} color={color} />
        </View>
      )}
    </Button>
  );
}

/**
 * `Partial` lets a new button style compile without an entry here; its icon then gets no colour
 * from this map. Entries from `COLORS` are fixed, while those from `theme` change with the theme.
 */
const getIconColorMap = (theme: ThemeColors): Partial<Record<ButtonStyleKey, string>> => ({
  Primary: COLORS.primary100,
  Black: theme.secondary500,
  White: theme.primary400,
  WhiteBlack: theme.secondary700,
  WhiteSecondary: theme.secondary500,
  WhitePrimary: theme.primary400,
  Red: theme.altIcon,
  Secondary: theme.primary400,
  SecondaryBlack: theme.secondary700,
  SecondaryWhiteBlack: theme.altIcon,
  SecondaryWhite: COLORS.secondary100,
  SecondaryRed: theme.red300,
  'Primary-disabled': COLORS.secondary400,
  'Black-disabled': theme.secondary600,
  'White-disabled': theme.secondary400,
  'WhiteBlack-disabled': theme.secondary500,
  'WhiteSecondary-disabled': theme.secondary400,
  'WhitePrimary-disabled': COLORS.primary200,
  'Red-disabled': theme.secondary400,
  'Secondary-disabled': theme.secondary400,
  'SecondaryBlack-disabled': theme.secondary400,
  'SecondaryWhiteBlack-disabled': theme.secondary500,
  'SecondaryWhite-disabled': theme.primary300,
  'SecondaryRed-disabled': theme.secondary400,
});

/**
 * The icon's negative bottom margin of 24 is larger than the vertical padding of 16, so its box
 * reaches 8 points past the tile's lower edge. If the padding changes, the margins of `iconBox`
 * have to follow to keep the same cut.
 */
const styles = StyleSheet.create({
  square: {
    ...getTileShape(USEFUL_SECTION_BUTTON_SIZE),
    width: USEFUL_SECTION_BUTTON_SIZE,
    flexDirection: 'column',
    alignItems: 'flex-start',
    paddingVertical: 16,
  },
  // In the corner, or below the text if the text is long.
  iconBox: { alignSelf: 'flex-end', marginTop: 'auto', marginRight: -16, marginBottom: -24 },
});

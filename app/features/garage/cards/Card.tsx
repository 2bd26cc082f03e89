/*
 * Renders a pressable card with a title, an optional subtitle and an optional icon on each side.
 * `size` selects the heights and the font, and `color` selects a scheme that holds the colours for
 * the default, pressed and disabled states. The render function inside `PressableArea` learns
 * whether the card is pressed and picks the colours from that scheme. There are two places for
 * styles: `containerStyle` goes to the pressable, and `style` to the visible view inside it, where
 * it comes last and can override the rest.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { PressableArea } from '@/ui/kit/basics/PressableArea';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import type { ThemeColors } from '@/ui/theme/appTheme';
import type { IconGlyph } from '@/ui/theme/icons';
import { COLORS } from '@/ui/theme/palettes';
import { uiKitSharedStyles } from '@/ui/theme/sharedStyles';
import { TextColorEnum } from '@/ui/theme/textColors';
import type { TextColorName } from '@/ui/theme/themedStyles';
import { useUIKitTheme } from '@/ui/theme/useUIKitTheme';

export enum CardSize {
  XS = 'xs',
  S = 's',
  M = 'm',
  L = 'l',
}

/**
 * XS and S share this object, so a change here affects both. `heightAboveSubtitle` is the title's
 * minimum height when there is a subtitle, which keeps a short title from pulling the subtitle up.
 */
const smallSize = { minHeight: 56, size: 14, fontWeight: 500, heightAboveSubtitle: 32 } as const;
const sizes = {
  [CardSize.XS]: smallSize,
  [CardSize.S]: smallSize,
  [CardSize.M]: { minHeight: 68, size: 16, fontWeight: 500, heightAboveSubtitle: 24 },
  [CardSize.L]: { minHeight: 85, size: 18, fontWeight: 600, heightAboveSubtitle: 30 },
} as const;

const radii = { s: 8, m: 16, l: 20 };

/**
 * The order of the three backgrounds matters: default, pressed, disabled. The types cannot catch a
 * swap, because all three are strings. The icon and text colours are the same in each state.
 */
function getScheme(
  [rest, pressed, disabled]: [string, string, string],
  iconColor: string,
  textColor: TextColorName,
) {
  const getState = (backgroundColor: string) => ({ backgroundColor, iconColor, textColor });
  return { default: getState(rest), pressed: getState(pressed), disabled: getState(disabled) };
}

/** "white" and "black" are the text colours in the light theme. */
export const getCardTheme = (theme: ThemeColors) => ({
  white: getScheme(
    [theme.secondary700, theme.secondary600, theme.secondary500],
    theme.altIcon,
    TextColorEnum.Alternative,
  ),
  black: getScheme(
    [theme.secondary200, theme.secondary300, theme.secondary200],
    theme.commonIcon,
    TextColorEnum.Primary,
  ),
  blue: getScheme([theme.primary400, theme.primary300, theme.primary300], COLORS.secondary100, 'white'),
  contrastBlue: getScheme(
    [theme.primary500, theme.primary300, theme.primary300],
    COLORS.secondary100,
    'white',
  ),
});

interface CardProps {
  children?: string;
  subtitle?: string;
  /**
   * Derived from the theme, so a scheme added to `getCardTheme` becomes a valid colour here.
   */
  color?: keyof ReturnType<typeof getCardTheme>;
  size?: CardSize;
  borderSize?: keyof typeof radii;
  iconLeft?: IconGlyph;
  iconRight?: IconGlyph;
  style?: StyleProp<ViewStyle>;
  /** Style of the pressable around the card. */
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Uses the scheme's disabled background and dims the whole card as well.
   */
  isDisabled?: boolean;
  /** Ignores taps, but does not look disabled. */
  isLoading?: boolean;
  onClick?: () => void;
}

export function Card({
  children,
  subtitle,
  color = 'black',
  size = CardSize.M,
  borderSize = 's',
  iconLeft,
  iconRight,
  style,
  containerStyle,
  isDisabled = false,
  isLoading = false,
  onClick,
}: CardProps) {
  const scheme = useUIKitTheme('Card', getCardTheme)[color];
  // `font` keeps what is left, `size` and `fontWeight`, and is spread into the title. A new key in
  // `sizes` would reach `Typography` too unless it is taken out here.
  const { minHeight, heightAboveSubtitle, ...font } = sizes[size];
  const restColors = isDisabled ? scheme.disabled : scheme.default;

  // While loading, the pressable stays enabled but has no handler, so the card keeps its default
  // colours.
  return (
    <PressableArea
      aria-busy={isLoading}
      disabled={isDisabled}
      style={containerStyle}
      onPress={isLoading ? undefined : () => onClick?.()}
    >
      {({ pressed: isPressed }) => {
        const { backgroundColor, iconColor, textColor } = isPressed ? scheme.pressed : restColors;
        return (
          <View
            style={[
              sharedLayoutStyles.rowCenter,
              styles.card,
              { minHeight, backgroundColor, borderRadius: radii[borderSize] },
              isDisabled && uiKitSharedStyles.opacity50,
              style,
            ]}
          >
            {iconLeft && <Typography icon={iconLeft} size={20} color={iconColor} />}
            <View style={sharedLayoutStyles.flex}>
              <Typography
                {...font}
                numberOfLines={2}
                colorVariant={textColor}
                style={!!subtitle && { minHeight: heightAboveSubtitle }}
              >
                {children}
              </Typography>
              {!!subtitle && (
                <Typography size={12} colorVariant={TextColorEnum.Secondary}>
                  {subtitle}
                </Typography>
              )}
            </View>
            {iconRight && <Typography icon={iconRight} size={20} color={iconColor} />}
          </View>
        );
      }}
    </PressableArea>
  );
}

/**
 * In size M, the minimum height of 68 less 24 of vertical padding leaves 44 points: 24 for the
 * title and 20 for the subtitle.
 */
const styles = StyleSheet.create({ card: { gap: 12, paddingVertical: 12, paddingHorizontal: 20 } });

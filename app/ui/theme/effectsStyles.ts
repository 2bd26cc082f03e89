/*
 * Provides the styles that Neon lays over the normal ones: accent-coloured shadows, borders and
 * texts. Other effects themes get one shared set of empty styles, so components can apply the
 * names without a condition.
 */
import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

import type { Palette } from './palettes';
import { shadow } from './sharedStyles';
import { EffectsThemeConfigEnum } from './themeConfig';

export interface EffectsStyles {
  commonBGWithShadow: ViewStyle;
  commonBGWithBottomBorder: ViewStyle;
  commonBGWithBorderSecondary: ViewStyle;
  commonBC: ViewStyle;
  commonTextColor: TextStyle;
}

const noEffectsStyles: EffectsStyles = StyleSheet.create({
  commonBGWithShadow: {},
  commonBGWithBottomBorder: {},
  commonBGWithBorderSecondary: {},
  commonBC: {},
  commonTextColor: {},
});

/**
 * Light themes take the brand colour, dark ones a near-white neutral: `#3683F6` with `COLORS`, but
 * `#E9EBEF` with `DARK_COLORS`.
 */
export const getEffectsAccent = (isLight: boolean, palette: Palette) =>
  isLight ? palette.primary400 : palette.secondary700;

export function getEffectsThemedStyles(
  isLight: boolean,
  palette: Palette,
  effectsTheme: EffectsThemeConfigEnum,
): EffectsStyles {
  if (effectsTheme !== EffectsThemeConfigEnum.Neon) return noEffectsStyles;

  const accent = getEffectsAccent(isLight, palette);
  const backgroundColor = palette.secondary100;
  // Each Neon call creates new objects, so keep the result where stable references matter. In the
  // first style, `shadowColor` must follow the spread to replace the standard colour.
  return StyleSheet.create({
    commonBGWithShadow: { ...shadow, shadowColor: accent, backgroundColor },
    commonBGWithBottomBorder: { borderBottomWidth: 1, borderBottomColor: accent, backgroundColor },
    commonBGWithBorderSecondary: {
      borderWidth: 1,
      borderColor: isLight ? palette.secondary300 : palette.secondary500,
      backgroundColor,
    },
    commonBC: { borderColor: accent },
    commonTextColor: { color: accent },
  });
}

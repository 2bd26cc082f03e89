/*
 * Builds the flat theme object that components read: palette colours under role names, status bar
 * styles and derived values such as a half-transparent accent. One function computes what follows
 * from theme, lightness and palette, and `getAppTheme` spreads its result and adds the effects
 * fields. The arguments are not checked against each other: `isLight` decides the status bars, the
 * brand accents and the choice of effects picture, while the other colours come from the palette
 * as passed.
 */
import type { ImageSourcePropType } from 'react-native';

import { getHexOpacity } from '@/services/utils/colors';

import type { AppThemeEnum } from './appThemes';
import { getEffectsBackgroundImage } from './effectsBackgrounds';
import { getEffectsAccent } from './effectsStyles';
import { COLORS, DARK_COLORS, DARK_LUNARO_COLORS, LUNARO_COLORS, type Palette } from './palettes';
import { TextColorEnum } from './textColors';
import { EffectsThemeConfigEnum } from './themeConfig';

/**
 * The casts to this type keep the two literals. Without them the inferred return type of
 * `getThemeFields` would widen both status bar fields to `string`.
 */
type StatusBarStyle = 'dark-content' | 'light-content';

/** These fields also depend on the effects theme, so never use them in a cache per theme. */
interface EffectsFields {
  effectsTheme: EffectsThemeConfigEnum;
  /**
   * True for `Default` only. False does not prove that there are pictures: `Christmas` gives false
   * here and still leaves the three optional fields out.
   */
  noEffects: boolean;
  activeEffectColor?: string;
  backgroundImage?: ImageSourcePropType;
  backgroundImageStatic?: ImageSourcePropType;
}

/** Depends only on the brand and on light or dark. */
export type ThemeColors = ReturnType<typeof getThemeFields>;

export type AppTheme = ThemeColors & EffectsFields;

/**
 * The inferred return type becomes `ThemeColors`, which cached factories receive, so a field added
 * here must not depend on the effects theme.
 */
function getThemeFields(theme: AppThemeEnum, isLight: boolean, palette: Palette) {
  return {
    /** The key of the caches per theme. */
    theme,
    isLight,
    commonStatusBar: (isLight ? 'dark-content' : 'light-content') as StatusBarStyle,
    altStatusBar: (isLight ? 'light-content' : 'dark-content') as StatusBarStyle,
    commonBackground: palette.backgroundColor,
    altBackground: palette.secondary200,
    commonIcon: palette.secondary700,
    altIcon: palette.secondary100,
    primary100: palette.primary100,
    primary200: palette.primary200,
    primary300: palette.primary300,
    primary400: palette.primary400,
    primary500: palette.primary500,
    secondary50: palette.secondary50,
    secondary100: palette.secondary100,
    secondary200: palette.secondary200,
    secondary300: palette.secondary300,
    secondary400: palette.secondary400,
    secondary500: palette.secondary500,
    secondary600: palette.secondary600,
    secondary700: palette.secondary700,
    green100: palette.green100,
    green200: palette.green200,
    red100: palette.red100,
    red200: palette.red200,
    red300: palette.red300,
    [TextColorEnum.Primary]: palette.primaryTextColor,
    [TextColorEnum.Alternative]: palette.alternativeTextColor,
    [TextColorEnum.Secondary]: palette.secondaryTextColor,
    /** Recolours all layers of a Lottie animation. */
    primary400Lottie: [{ keypath: '*', color: palette.primary400 }],
    primary400SwitchTrack: { false: palette.secondary300, true: palette.primary400 },
    secondary500SwitchTrack: { false: palette.secondary300, true: palette.secondary500 },
    primary400Opacity50: getHexOpacity(palette.primary400, 50),
    /** The accent colours of both brands, to mark what belongs to a brand in any theme. */
    arvelPrimary400: (isLight ? COLORS : DARK_COLORS).primary400,
    lunaroPrimary400: (isLight ? LUNARO_COLORS : DARK_LUNARO_COLORS).primary400,
    warning: palette.warning,
    danger: palette.danger,
  };
}

export function getAppTheme(
  theme: AppThemeEnum,
  isLight: boolean,
  palette: Palette,
  effectsTheme: EffectsThemeConfigEnum,
): AppTheme {
  const images = getEffectsBackgroundImage(isLight, effectsTheme);
  // Without pictures, `images` is undefined and the spread adds nothing, so the optional keys are
  // absent. With Neon, index 0 is the long picture and index 1 the short one, which becomes the
  // static background.
  return {
    ...getThemeFields(theme, isLight, palette),
    effectsTheme,
    noEffects: effectsTheme === EffectsThemeConfigEnum.Default,
    ...(images && {
      activeEffectColor: getEffectsAccent(isLight, palette),
      backgroundImage: images[0],
      backgroundImageStatic: images[1],
    }),
  };
}

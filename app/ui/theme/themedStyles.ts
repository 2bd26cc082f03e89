import { StyleSheet } from 'react-native';

import { getHexOpacity } from '@/services/utils/colors';

import { COLORS, DARK_COLORS, DARK_LUNARO_COLORS, LUNARO_COLORS, type Palette } from './palettes';
import { shadow as shadowBase, topShadow as topShadowBase } from './sharedStyles';
import { TextColorEnum } from './textColors';

/** Palette colours with a text style, which has the same name. */
const textKeys = [
  'primary100',
  'primary200',
  'primary300',
  'primary400',
  'primary500',
  'secondary200',
  'secondary300',
  'secondary400',
  'secondary500',
  'secondary600',
  'green200',
  'red100',
  'red200',
  'red300',
] as const;

/** Palette colours with a background style, named with the suffix "BG". */
const backgroundKeys = [
  'primary100',
  'primary300',
  'primary400',
  'secondary50',
  'secondary200',
  'secondary300',
  'secondary400',
  'secondary500',
  'secondary600',
  'secondary700',
  'secondary800',
  'green100',
  'green200',
  'red100',
  'red300',
] as const;

/** Palette colours with a border style, named with the suffix "BC". */
const borderKeys = [
  'primary400',
  'secondary200',
  'secondary300',
  'secondary400',
  'secondary500',
  'secondary700',
  'red300',
] as const;

type PaletteKey = keyof Palette;

function colorStyles<Key extends PaletteKey, Suffix extends string, Property extends string>(
  palette: Palette,
  keys: readonly Key[],
  suffix: Suffix,
  property: Property,
) {
  return Object.fromEntries(keys.map((key) => [`${key}${suffix}`, { [property]: palette[key] }])) as Record<
    `${Key}${Suffix}`,
    Record<Property, string>
  >;
}

/**
 * The named styles that provide the colours of all components. Stories from the backend use the names of the text
 * colours, so do not rename those.
 */
export function getThemedStyles(isLight: boolean, palette: Palette) {
  const arvel = isLight ? COLORS : DARK_COLORS;
  const lunaro = isLight ? LUNARO_COLORS : DARK_LUNARO_COLORS;
  const shadow = { ...shadowBase, shadowColor: isLight ? shadowBase.shadowColor : '#5a5a5a' };
  const topShadow = { ...topShadowBase, shadowColor: isLight ? topShadowBase.shadowColor : '#bbb' };
  const { elevation: _, ...shadowShape } = shadow;

  const commonBackground = { backgroundColor: palette.backgroundColor };
  const altBackground = { backgroundColor: palette.secondary200 };

  return StyleSheet.create({
    ...colorStyles(palette, textKeys, '', 'color'),
    ...colorStyles(palette, backgroundKeys, 'BG', 'backgroundColor'),
    ...colorStyles(palette, borderKeys, 'BC', 'borderColor'),
    primary400BGWithBorder: { backgroundColor: palette.primary400, borderColor: palette.primary400 },
    secondary500BGWithBorder: { backgroundColor: palette.secondary500, borderColor: palette.secondary500 },
    // The shape is included, because a browser needs more than a colour to show a shadow. On the phone only
    // `elevation` sets the shape.
    red300SC: { ...shadowShape, shadowColor: palette.red300 },

    commonBackground,
    commonBackgroundOpacity70: { backgroundColor: getHexOpacity(palette.backgroundColor, 70) },
    commonBackgroundWithBorder: { ...commonBackground, borderColor: palette.secondary300 },
    commonBGWithShadow: { ...shadow, ...commonBackground },
    commonBGWithTopShadow: { ...topShadow, ...commonBackground },
    surface: { ...shadow, ...commonBackground, borderRadius: 20 },
    shadow,
    topShadow,
    altBackground,
    altBackgroundWithShadow: { ...shadow, ...altBackground },
    altBackgroundWithBorder: { ...altBackground, borderColor: palette.secondary300 },
    bgPrimaryText: { backgroundColor: palette.primaryTextColor },

    white: { color: COLORS.secondary100 },
    whiteBG: { backgroundColor: COLORS.secondary100 },
    black: { color: COLORS.secondary700 },
    warning: { color: palette.warning },
    yellow100BG: { backgroundColor: palette.warning },

    [TextColorEnum.Primary]: { color: palette.primaryTextColor },
    [TextColorEnum.Alternative]: { color: palette.alternativeTextColor },
    [TextColorEnum.Secondary]: { color: palette.secondaryTextColor },

    // Marks of both brands, in any theme.
    arvelPrimary200BG: { backgroundColor: arvel.primary200 },
    lunaroPrimary200BG: { backgroundColor: lunaro.primary200 },
    arvelPrimary400BG: { backgroundColor: arvel.primary400 },
    lunaroPrimary400BG: { backgroundColor: lunaro.primary400 },
    arvelPrimary400Opacity50BG: { backgroundColor: getHexOpacity(arvel.primary400, 50) },
    // Transparent yellow looks brown on a dark page.
    arvelWarningOpacity20BG: {
      backgroundColor: isLight ? getHexOpacity(arvel.warning, 20) : arvel.warning,
    },
    lunaroPrimary400Opacity50BG: { backgroundColor: getHexOpacity(lunaro.primary400, 50) },
  });
}

export type ThemedStyles = ReturnType<typeof getThemedStyles>;

/** Style names for the colour of a text, and the others, for views. */
export type TextColorName = {
  [Name in keyof ThemedStyles]: ThemedStyles[Name] extends { color: string } ? Name : never;
}[keyof ThemedStyles];
export type ThemedViewStyleName = Exclude<keyof ThemedStyles, TextColorName>;

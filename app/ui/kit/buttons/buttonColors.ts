/*
 * Holds the colour choices for the button variants as tokens, and turns a token into a real colour
 * for a given theme. Because the tables contain names of theme colours and not their values, one
 * table serves all themes. Both tables are records over the variant names, so a new variant does
 * not compile until it has a row in each. `buttonThemedStyles` reads the rows of `buttonColors` by
 * position and resolves each entry with `resolveColor`.
 */
import type { ThemeColors } from '@/ui/theme/appTheme';

import type { ButtonStyleVariantEnum } from './buttonStyleVariants';

/** A theme colour, or a hex colour that is the same in every theme. */
type ColorToken =
  Exclude<keyof ThemeColors, 'theme' | 'isLight' | `${string}Lottie` | `${string}SwitchTrack`> | `#${string}`;

/**
 * The order is a contract: readers destructure by position, and the labels are not checked against
 * the names they use. As all entries have the same type, two swapped colours still compile. The
 * Red row, for example, gives `red200` while pressed and `#D4D7DF` for a disabled text. Text and
 * icon have no pressed entry.
 */
type ButtonColors = readonly [
  rest: ColorToken,
  pressed: ColorToken,
  disabled: ColorToken,
  text: ColorToken,
  disabledText: ColorToken,
  icon: ColorToken,
  disabledIcon: ColorToken,
];

/**
 * The glyph has one colour for both states, and there is no entry for a disabled tile. Secondary
 * goes from `primary100` to `primary200` when pressed, with the glyph at `primary400`.
 */
type TileColors = readonly [rest: ColorToken, pressed: ColorToken, glyph: ColorToken];

/**
 * The leading `#` tells the two kinds of token apart: `#FFFFFF` is returned as it is, `primary400`
 * becomes `theme.primary400`. The cast is needed because `startsWith` does not narrow the type.
 */
export const resolveColor = (token: ColorToken, theme: ThemeColors): string =>
  token.startsWith('#') ? token : theme[token as Exclude<ColorToken, `#${string}`>];

/** The first three colours are the background of a filled button and the border of an outlined one. */
// prettier-ignore
export const buttonColors: Record<`${ButtonStyleVariantEnum}`, ButtonColors> = {
  //                     at rest         pressed         disabled        text               disabled text   icon            disabled icon
  Primary:             ['primary400',   'primary500',   'secondary200', '#FFFFFF',         'secondary400', '#FFFFFF',      '#D4D7DF'],
  Black:               ['secondary700', 'secondary600', 'secondary200', 'AlternativeText', 'secondary400', 'altIcon',      'secondary400'],
  White:               ['secondary100', 'secondary200', 'secondary200', 'PrimaryText',     'secondary400', 'primary400',   'secondary400'],
  WhiteBlack:          ['secondary100', 'secondary200', 'secondary600', 'PrimaryText',     'secondary500', 'secondary700', 'secondary500'],
  WhitePrimary:        ['#FFFFFF',      '#F1F3F8',      '#61A0FF',      '#293038',         '#CADFFF',      'primary400',   '#CADFFF'],
  WhiteSecondary:      ['secondary100', 'secondary200', 'secondary600', 'PrimaryText',     'secondary400', 'secondary500', 'secondary400'],
  Red:                 ['red300',       'red200',       'secondary200', '#FFFFFF',         '#D4D7DF',      'altIcon',      'secondary400'],
  Secondary:           ['primary200',   'primary400',   'secondary400', 'primary400',      'secondary400', 'primary400',   'secondary400'],
  SecondaryBlack:      ['secondary300', 'secondary700', 'secondary400', 'PrimaryText',     'secondary400', 'secondary700', 'secondary400'],
  SecondaryWhiteBlack: ['secondary500', 'secondary100', 'secondary500', 'AlternativeText', 'secondary500', 'altIcon',      'secondary500'],
  SecondaryWhite:      ['primary300',   'secondary100', 'primary300',   '#FFFFFF',         'primary300',   '#FFFFFF',      'primary300'],
  SecondaryRed:        ['red100',       'red300',       'secondary400', 'red300',          'secondary400', 'red300',       'secondary400'],
};

/** The colours of the small icon tile inside a button. */
// prettier-ignore
export const buttonTileColors: Record<`${ButtonStyleVariantEnum}`, TileColors> = {
  //                     at rest         pressed         glyph
  Primary:             ['#FFFFFF',      '#FFFFFF',      'primary400'],
  Black:               ['secondary100', 'secondary100', 'secondary700'],
  White:               ['secondary200', 'secondary100', 'primary400'],
  WhiteBlack:          ['secondary200', 'secondary100', 'secondary700'],
  WhitePrimary:        ['#F1F3F8',      '#FFFFFF',      'primary400'],
  WhiteSecondary:      ['secondary200', 'secondary100', 'secondary500'],
  Red:                 ['#FFFFFF',      '#FFFFFF',      'red300'],
  Secondary:           ['primary100',   'primary200',   'primary400'],
  SecondaryBlack:      ['secondary200', 'secondary300', 'secondary700'],
  SecondaryWhiteBlack: ['secondary200', 'secondary100', 'secondary700'],
  SecondaryWhite:      ['primary200',   'secondary100', 'primary400'],
  SecondaryRed:        ['red100',       'red100',       'red300'],
};

/*
 * Builds the colours and picture positions of the large cards from a theme. Each scheme has a
 * default and a pressed set of colours, plus one picture position per card size. `BigCard` picks a
 * scheme by colour name, switches between the two sets while pressed and looks up the position by
 * its size.
 */
import type { ThemeColors } from '@/ui/theme/appTheme';
import { COLORS } from '@/ui/theme/palettes';

export type BigCardColor = 'gray' | 'gray_translucent' | 'white' | 'blue';
export type BigCardSize = 's' | 'm' | 'l';

export interface BigCardColors {
  backgroundColor: string;
  /** The colour of the text, the large icon and the picture. */
  color: string;
  /** The border of the round arrow button. */
  borderColor: string;
  buttonColor: string;
  buttonBackgroundColor: string;
}

interface BigCardScheme {
  default: BigCardColors;
  pressed: BigCardColors;
  /**
   * Applied to an absolutely positioned picture, so these numbers are offsets within the card and
   * take no space from the text.
   */
  image: Record<BigCardSize, { height: number; width: number; bottom: number; left: number }>;
}

/**
 * The order is height, width, left: `place(127, 174, 35)` spans 35 to 209 from the left edge.
 * Bottom 0 puts the picture on the card's lower edge.
 */
const place = (height: number, width: number, left: number) => ({ height, width, bottom: 0, left });
/**
 * All three sizes refer to the same object, so it must not be changed for one of them.
 */
const samePlace = (position: ReturnType<typeof place>) => ({ s: position, m: position, l: position });

/**
 * Copies the colours and replaces only the card's background, so the arrow button and the text
 * keep theirs while pressed.
 */
const withPressedBackground = (colors: BigCardColors, backgroundColor: string) => ({
  default: colors,
  pressed: { ...colors, backgroundColor },
});

/** The colour schemes of `BigCard`, with the position of the picture in each. */
export function getBigCardTheme(theme: ThemeColors): Record<BigCardColor, BigCardScheme> {
  const gray: BigCardColors = {
    backgroundColor: theme.secondary600,
    color: theme.AlternativeText,
    borderColor: theme.secondary100,
    buttonColor: theme.secondary100,
    buttonBackgroundColor: theme.secondary600,
  };
  // The arrow button of a grey card becomes darker with the pressed card.
  const pressedGray = { backgroundColor: theme.secondary700, buttonBackgroundColor: theme.secondary700 };
  // Differs from plain grey in the arrow's border. `pressedGray` holds no border, so this one also
  // remains in the pressed state.
  const translucentGray = { ...gray, borderColor: theme.primary400 };

  // Only plain grey places the picture by size: on "s" it starts at 35, on "m" and "l" it is
  // smaller and starts at 199, further to the right.
  return {
    gray: {
      default: gray,
      pressed: { ...gray, ...pressedGray },
      image: { s: place(127, 174, 35), m: place(114, 124, 199), l: place(114, 124, 199) },
    },
    gray_translucent: {
      default: translucentGray,
      pressed: { ...translucentGray, ...pressedGray },
      image: samePlace(place(127, 174, 35)),
    },
    white: {
      ...withPressedBackground(
        {
          backgroundColor: theme.secondary200,
          color: theme.PrimaryText,
          borderColor: COLORS.transparent,
          buttonColor: theme.secondary200,
          buttonBackgroundColor: theme.secondary700,
        },
        theme.secondary300,
      ),
      image: samePlace(place(110, 212, 110)),
    },
    blue: {
      ...withPressedBackground(
        {
          backgroundColor: theme.primary400,
          color: COLORS.secondary100,
          borderColor: COLORS.transparent,
          buttonColor: theme.primary400,
          buttonBackgroundColor: COLORS.secondary100,
        },
        theme.primary300,
      ),
      image: samePlace(place(127, 174, 35)),
    },
  };
}

/*
 * Turns a colour theme into the border, background, icon and text colours of a button. The result
 * is looked up by style, then by colour, then by state. Two small builders hold the rule of each
 * style: a filled button has a border in its background colour, an outlined one has a transparent
 * background. Nothing is cached here, so another theme needs another call.
 */
import type { ThemeColors } from '@/ui/theme/appTheme';
import { COLORS } from '@/ui/theme/palettes';
import { TextColorEnum } from '@/ui/theme/textColors';
import type { TextColorName } from '@/ui/theme/themedStyles';

interface StateColors {
  borderColor: string;
  backgroundColor: string;
  /** The colour of icons and spinner. */
  color: string;
  /**
   * The name of a colour, whereas the other three fields hold colour values.
   */
  textColor: TextColorName;
}

const filled = (backgroundColor: string, color: string, textColor: TextColorName): StateColors => ({
  borderColor: backgroundColor,
  backgroundColor,
  color,
  textColor,
});

const outlined = (borderColor: string, color: string, textColor: TextColorName): StateColors => ({
  borderColor,
  backgroundColor: 'transparent',
  color,
  textColor,
});

export function getButtonTheme(theme: ThemeColors) {
  // Comes from the fixed palette, so the content of a blue filled button does not depend on the
  // theme passed in.
  const white = COLORS.secondary100;
  const { Primary, Alternative } = TextColorEnum;
  const text = theme[Primary];
  const alternativeText = theme[Alternative];
  // Blue and black share this one object, so both outlined buttons look the same while disabled.
  const disabledOutline = outlined(theme.secondary400, theme.secondary400, 'secondary400');

  return {
    primary: {
      blue: {
        default: filled(theme.primary400, white, 'white'),
        pressed: filled(theme.primary300, white, 'white'),
        disabled: filled(theme.secondary200, white, 'secondary400'),
      },
      black: {
        default: filled(theme.secondary600, alternativeText, Alternative),
        pressed: filled(theme.secondary700, alternativeText, Alternative),
        disabled: filled(theme.secondary300, alternativeText, Alternative),
      },
    },
    secondary: {
      blue: {
        default: outlined(theme.primary400, text, Primary),
        pressed: outlined(theme.primary300, text, Primary),
        disabled: disabledOutline,
      },
      black: {
        default: outlined(theme.secondary700, text, Primary),
        pressed: outlined(theme.secondary500, text, Primary),
        disabled: disabledOutline,
      },
    },
  };
}

/*
 * Turns the colour tables into lookups by style key for the current theme: one with box styles,
 * one with text colours and one with icon colours. Each builder is a plain function of the theme,
 * and the hooks pass it to `useUIKitTheme` under a separate name.
 */
import { StyleSheet } from 'react-native';

import type { ThemeColors } from '@/ui/theme/appTheme';
import { useUIKitTheme } from '@/ui/theme/useUIKitTheme';

import { buttonColors, resolveColor } from './buttonColors';
import {
  type ButtonStyleKey,
  ButtonStyleVariantEnum,
  getButtonStyleKey,
  getIsPrimaryButton,
} from './buttonStyleVariants';

const variants = Object.values(ButtonStyleVariantEnum);

/** Filled buttons use the colour for the background, outlined ones for the border. */
const paint = (variant: ButtonStyleVariantEnum, color: string) =>
  getIsPrimaryButton(variant)
    ? { backgroundColor: color, borderColor: 'transparent' }
    : { backgroundColor: 'transparent', borderColor: color };

/**
 * Makes three entries per variant. Pressed Red gets the background `theme.red200` and a
 * transparent border; pressed SecondaryRed gets a transparent background and the border
 * `theme.red300`.
 */
export function getButtonThemedStyles(theme: ThemeColors) {
  const styles = variants.flatMap((variant) => {
    const [rest, pressed, disabled] = buttonColors[variant];
    return [
      [variant, paint(variant, resolveColor(rest, theme))],
      [getButtonStyleKey(variant, { pressed: true }), paint(variant, resolveColor(pressed, theme))],
      [getButtonStyleKey(variant, { disabled: true }), paint(variant, resolveColor(disabled, theme))],
    ];
  });
  return StyleSheet.create(Object.fromEntries(styles) as Record<ButtonStyleKey, ReturnType<typeof paint>>);
}

export const useButtonThemedStyles = () => useUIKitTheme('Button', getButtonThemedStyles);

/** Texts and icons do not change their colour while the button is pressed. */
export type ButtonContentColorMap = Readonly<
  Record<Exclude<ButtonStyleKey, `${string}-pressed`>, string> & Partial<Record<ButtonStyleKey, string>>
>;

function getTextColorMap(theme: ThemeColors) {
  return Object.fromEntries(
    variants.flatMap((variant) => {
      // The skipped positions are the three box colours. No pressed key is written, so a lookup
      // with one gives undefined; look up by variant and disabled state only.
      const [, , , text, disabledText] = buttonColors[variant];
      return [
        [variant, resolveColor(text, theme)],
        [getButtonStyleKey(variant, { disabled: true }), resolveColor(disabledText, theme)],
      ];
    }),
  ) as ButtonContentColorMap;
}

function getIconColorMap(theme: ThemeColors) {
  return Object.fromEntries(
    variants.flatMap((variant) => {
      // Icons can differ from texts: for `Red-disabled` the icon is `theme.secondary400`, while
      // the text is `#D4D7DF`.
      const [, , , , , icon, disabledIcon] = buttonColors[variant];
      return [
        [variant, resolveColor(icon, theme)],
        [getButtonStyleKey(variant, { disabled: true }), resolveColor(disabledIcon, theme)],
      ];
    }),
  ) as ButtonContentColorMap;
}

export const useButtonTextColorMap = () => useUIKitTheme('UIKit-buttonTextColorMap', getTextColorMap);
export const useButtonIconColorMap = () => useUIKitTheme('UIKit-buttonIconColorMap', getIconColorMap);

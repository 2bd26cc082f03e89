/*
 * Chooses the background on which a button variant is shown in the gallery. The hook reads the
 * themed colours once and returns a plain function, which may therefore be called inside loops.
 */
import { StyleSheet } from 'react-native';

import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

const onColor: readonly ButtonStyleVariantEnum[] = [
  ButtonStyleVariantEnum.WhitePrimary,
  ButtonStyleVariantEnum.SecondaryWhite,
];
const onInverted: readonly ButtonStyleVariantEnum[] = [
  ButtonStyleVariantEnum.White,
  ButtonStyleVariantEnum.WhiteBlack,
  ButtonStyleVariantEnum.WhiteSecondary,
  ButtonStyleVariantEnum.SecondaryWhiteBlack,
];

/** Some button variants need a coloured or dark background. Returns the style of the view around such a button. */
export function useButtonGround() {
  const { primary400BG, secondary700BG } = useThemedStyles();
  // `SecondaryWhite` gives the `primary400` ground and `WhiteBlack` the `secondary700` one. A
  // variant in neither list gets `undefined`, so its view has no extra style.
  return (variant: ButtonStyleVariantEnum) => {
    if (onColor.includes(variant)) return [styles.ground, primary400BG];
    if (onInverted.includes(variant)) return [styles.ground, secondary700BG];
    return undefined;
  };
}

/**
 * The negative margin equals the padding, so the ground extends 8 to each side and the button
 * keeps its horizontal place.
 */
const styles = StyleSheet.create({ ground: { marginHorizontal: -8, padding: 8, borderRadius: 28 } });
